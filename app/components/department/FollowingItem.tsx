/*
 * Lays out one followed entity as a pressable row with a logo, a title, an optional subtitle and a
 * follow button. It keeps no state: the caller passes whether the entity is followed and changes
 * that in its handler. When the row is too narrow, the button wraps to the next line and stays at
 * the end.
 */
import { observer } from "mobx-react-lite"
import { Avatar, type AvatarProps } from "@/components/avatar/Avatar"
import { Box } from "@/components/box/Box"
import { useRestOfRow } from "@/components/box/useRestOfRow"
import { FollowButton } from "@/components/button/FollowButton"
import { CardPressable, type CardPressableProps } from "@/components/pressable/CardPressable"
import { Text } from "@/components/text/Text"
import { SEPARATOR_WIDTH } from "@/theme/ThemeIndex"

/**
 * Only a minimum, as wrapped content can make the row higher.
 */
export const FOLLOW_ITEM_HEIGHT = 96

export type FollowingItemProps = Omit<CardPressableProps, "aria-label" | "children"> & {
  /**
   * Identifies the entity to the avatar's recycled image view, so that an old logo doesn't linger
   * when a list reuses the row.
   */
  entityKey: string
  logo?: AvatarProps["source"]
  title: string
  /**
   * Without it, or when it is empty, the title may take three lines instead of two and makes up
   * the label alone.
   */
  subtitle?: string
  following: boolean
  /**
   * Called without the press event.
   */
  onToggleFollowing: () => void
}

/** A row for whatever the student follows, with a button to stop and start again. */
export const FollowingItem = observer(
  ({ entityKey, logo, title, subtitle, following, onToggleFollowing, ...rest }: FollowingItemProps) => (
    <CardPressable
      aria-label={subtitle ? `${title}, ${subtitle}` : title}
      flexDirection="row"
      flexWrap="wrap"
      alignItems="center"
      justifyContent="flex-end"
      alignContent="center"
      gap="relatedContentMarginLg"
      minHeight={FOLLOW_ITEM_HEIGHT}
      paddingVertical="listItemPadding"
      paddingHorizontal="screenPadding"
      borderBottomWidth={SEPARATOR_WIDTH}
      borderBottomColor="separator"
      {...rest}
    >
      <Box
        {...useRestOfRow(160)}
        flexDirection="row"
        alignItems="center"
        gap="relatedContentMarginLg"
        aria-hidden
        pointerEvents="none"
      >
        <Avatar source={logo} fallback={{ text: title, watermark: 0 }} recyclingKey={entityKey} />
        <Box flex={1}>
          <Text variant="bodySm" text={title} numberOfLines={subtitle ? 2 : 3} />
          {subtitle ? (
            <Text variant="bodySm" color="textSecondary" text={subtitle} numberOfLines={1} />
          ) : null}
        </Box>
      </Box>
      <FollowButton following={following} onPress={() => onToggleFollowing()} />
    </CardPressable>
  ),
)
