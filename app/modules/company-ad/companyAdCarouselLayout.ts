/*
 * Works out the height of the ad carousel once, when the module loads, for use outside of
 * components.
 */
import { getCompanyAdCardDimensions } from "@/components/company-ad/companyAdCardLayout"
import { spacing, WINDOW_WIDTH } from "@/theme/ThemeIndex"

export const companyAdCardDimensions = getCompanyAdCardDimensions(0.7 * WINDOW_WIDTH)
export const CAREER_ADS_FEED_MODULE_HEIGHT =
  companyAdCardDimensions.cardHeight + 2 * spacing.containerPaddingMd
