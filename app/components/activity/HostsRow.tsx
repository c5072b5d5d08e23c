import { StyleSheet } from "react-native"
import { AvatarGroup, type AvatarGroupProps } from "@/components/avatar/AvatarGroup"
import { useRestOfRow } from "@/components/box/useRestOfRow"
import { Box } from "@/components/box/Box"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { Text, type TextProps } from "@/components/text/Text"

type HostsRowProps = Omit<PressableProps, "children"> & Pick<AvatarGroupProps, "avatars">

type Props = HostsRowProps & {
  avatarSize: number
  text: string
  textStyle: Pick<TextProps, "fontSize" | "lineHeight">
  /** How many there are beyond the one that the text names. */
  moreCount: number
  moreColor: TextProps["color"]
}

/** Some logos and a name. Without a handler of its own it leaves presses to what lies beneath. */
export const HostsRow = ({
  avatars,
  avatarSize,
  text,
  textStyle,
  moreCount,
  moreColor,
  onPress,
  ...rest
}: Props) => (
  <Pressable
    flexDirection="row"
    flexWrap="wrap"
    alignItems="center"
    gap="relatedContentMargin"
    onPress={onPress}
    pointerEvents={onPress ? undefined : "none"}
    {...rest}
  >
    <AvatarGroup avatars={avatars} size={avatarSize} />
    <Box {...useRestOfRow(80)}>
      <Text
        variant="bodySm"
        {...textStyle}
        numberOfLines={2}
        ellipsizeMode="middle"
        style={styles.wholeWords}
      >
        {text}
        {moreCount > 0 && " "}
        {moreCount > 0 && (
          <Text
            variant="bodySm"
            {...textStyle}
            color={moreColor}
            tx="activity.more-hosts-hint"
            txOptions={{ hostCount: moreCount }}
          />
        )}
      </Text>
    </Box>
  </Pressable>
)

/** Browsers would carry the last letters of a name over to the next line, instead of cutting it. */
const styles = StyleSheet.create({ wholeWords: { wordWrap: "normal" } as object })
