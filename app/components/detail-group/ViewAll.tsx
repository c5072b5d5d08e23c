/*
 * Draws a pressable row with a label and an arrow icon. The caller's press-in and press-out
 * handlers pass through useFeedback, which returns the style to draw with and the handlers to
 * attach, while the other pressable props reach the row as they are.
 */
import { Icon } from "@/components/icon/Icon"
import { AnimatedPressable } from "@/components/pressable/AnimatedPressable"
import type { PressableProps } from "@/components/pressable/Pressable"
import { Text } from "@/components/text/Text"
import type { TextContent } from "@/components/text/textContent"
import { useFeedback } from "@/hooks/useFeedback"
import { translate } from "@/i18n/I18nIndex"

const HIT_SLOP = 10

/** Leads from a section that shows the first few to the whole list. */
export const ViewAll = ({
  tx,
  txOptions,
  text,
  onPressIn,
  onPressOut,
  ...rest
}: TextContent & Omit<PressableProps, "children" | "style">) => {
  const { feedback, ...pressHandlers } = useFeedback({ scale: 0.97, onPressIn, onPressOut })
  // A translated key wins over plain text. An empty text counts as none, so the row and its
  // aria-label fall back to the generic wording.
  const label = (tx && translate(tx, txOptions)) || text || translate("view-all-generic")
  return (
    <AnimatedPressable
      role="button"
      aria-label={label}
      flexDirection="row"
      alignItems="center"
      gap="relatedContentMargin"
      hitSlop={HIT_SLOP}
      {...rest}
      {...pressHandlers}
      style={feedback}
    >
      <Text text={label} variant="bodySm" color="textSecondary" />
      <Icon name="arrow-right-circle" />
    </AnimatedPressable>
  )
}
