/*
 * Draws one pressable menu row and the separator below it, passing the label on to Text and
 * letting two flags choose its colour and what stands at its end.
 */
import { Icon, Pressable, Separator, Spinner, Text } from "@/components/ComponentsIndex"
import type { TextContent } from "@/components/text/textContent"

/**
 * A minimum: a label that wraps or is enlarged makes the row taller.
 */
const HEIGHT = 69
const ICON_SIZE = 22

type SettingsMenuItemProps = TextContent & {
  /**
   * Colours the label as an alert and drops the chevron, though a busy row still gets its spinner.
   */
  isDestructive?: boolean
  /** What it does takes a moment. */
  isBusy?: boolean
  onPress: () => void
}

export const SettingsMenuItem = ({
  isDestructive = false,
  isBusy = false,
  onPress,
  ...label
}: SettingsMenuItemProps) => (
  <>
    <Pressable
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      minHeight={HEIGHT}
      paddingHorizontal="screenPadding"
      gap="relatedContentMargin"
      aria-busy={isBusy}
      onPress={isBusy ? undefined : onPress}
    >
      <Text {...label} variant="bodyLg" color={isDestructive ? "textAlert" : "textPrimary"} flexShrink={1} />
      {isBusy ? <Spinner /> : !isDestructive && <Icon name="chevron-right" size={ICON_SIZE} />}
    </Pressable>
    <Separator />
  </>
)
