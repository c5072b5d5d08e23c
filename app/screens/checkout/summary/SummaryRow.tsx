/*
 * Sets a translated label and a finished price string at the two ends of an indented row. It
 * formats nothing itself, so the caller puts any sign into the price; the colour applies to both
 * texts.
 */
import { Box, Text } from "@/components/ComponentsIndex"
import type { TxKeyPath } from "@/i18n/I18nIndex"
import type { ReColor } from "@/theme/ThemeIndex"

import { CHECKOUT_SUMMARY_CARD_LEFT_PADDING } from "../checkoutLayout"

type SummaryRowProps = { tx: TxKeyPath; price: string; color?: ReColor }

/** What makes a line of the order cheaper or dearer. */
export const SummaryRow = ({ tx, price, color = "textPrimary" }: SummaryRowProps) => (
  <Box
    flexDirection="row"
    justifyContent="space-between"
    gap="relatedContentMargin"
    paddingLeft={CHECKOUT_SUMMARY_CARD_LEFT_PADDING}
  >
    <Text variant="bodySm" color={color} tx={tx} flexShrink={1} />
    <Text variant="bodySm" color={color} text={price} />
  </Box>
)
