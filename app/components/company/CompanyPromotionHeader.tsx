/*
 * Draws the band with a short label between emojis that opens a promoted block in the feed.
 */
import { memo } from "react"
import { Platform } from "react-native"
import { Box } from "@/components/box/Box"
import { EmojiText } from "@/components/text/EmojiText"
import { translate } from "@/i18n/I18nIndex"
import { COMPANY_PROMOTION_HEADER_HEIGHT } from "./companyCardLayout"

/**
 * Chosen once at load, as the platform can't change; "as const" keeps the literal types that the
 * variant prop needs.
 */
const TEXT_VARIANT = Platform.select({ android: "bodySmTemp", default: "bodySm" } as const)

/** Stands above one or several companies that have paid for their place. */
export const CompanyPromotionHeader = memo(({ plural = false }: { plural?: boolean }) => {
  // The count merely picks the singular or plural wording, so 2 stands for any larger number.
  const label = translate("career.company-card.hot-employers-right-now", { count: plural ? 2 : 1 })
  return (
    <Box
      minHeight={COMPANY_PROMOTION_HEADER_HEIGHT}
      justifyContent="center"
      paddingHorizontal="screenPadding"
      backgroundColor="feedModuleBackground"
    >
      <EmojiText variant={TEXT_VARIANT} text={`🔥 ${label} 👇`} />
    </Box>
  )
})
CompanyPromotionHeader.displayName = "CompanyPromotionHeader"
