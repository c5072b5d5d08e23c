/*
 * Closes a promoted block in the feed with an empty band in the module's colour, as high as the
 * shared layout says.
 */
import { memo } from "react"
import { Box } from "@/components/box/Box"
import { COMPANY_PROMOTION_FOOTER_HEIGHT } from "./companyCardLayout"

export const CompanyPromotionFooter = memo(() => (
  <Box height={COMPANY_PROMOTION_FOOTER_HEIGHT} backgroundColor="feedModuleBackground" />
))
CompanyPromotionFooter.displayName = "CompanyPromotionFooter"
