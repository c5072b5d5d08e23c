/*
 * Shows an outcome as an icon in a ring with a text below, both coloured by the variant.
 */
import { Box, Icon, Text } from "@/components/ComponentsIndex"
import type { TxKeyPath } from "@/i18n/I18nIndex"

/**
 * Half of it, 28, is the corner radius, which makes the box a circle.
 */
const DIAMETER = 56

const looks = {
  success: { icon: "check", size: 22, color: "successBannerIcon", textColor: "successBannerBody" },
  failure: { icon: "x-mark", size: 30, color: "alertBannerIcon", textColor: "alertBannerBody" },
} as const

/** How it went. */
export const CalendarResult = ({ variant, tx }: { variant: keyof typeof looks; tx: TxKeyPath }) => {
  const { icon, size, color, textColor } = looks[variant]
  // The role differs too: `alert` makes a screen reader announce a failure at once, while `status`
  // is the politer one.
  return (
    <Box role={variant === "failure" ? "alert" : "status"} alignItems="center" gap="contentMarginSm">
      <Box
        alignItems="center"
        justifyContent="center"
        width={DIAMETER}
        height={DIAMETER}
        borderWidth={4}
        borderColor={color}
        style={{ borderRadius: DIAMETER / 2 }}
      >
        <Icon name={icon} size={size} color={color} />
      </Box>
      <Text tx={tx} color={textColor} textAlign="center" />
    </Box>
  )
}
