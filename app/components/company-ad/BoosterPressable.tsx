/*
 * Wraps an ad in something that can be pressed and gives it a spoken label. Ordinary ads use the
 * caller's `onPress`; partner ads go through the partner's own component, plus a pixel if the
 * build flag is on.
 */
import { observer } from "mobx-react-lite"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { translate } from "@/i18n/I18nIndex"
import type { CompanyAd } from "@/models/company-ad/CompanyAdModel"
import { BrovantaLinker } from "./partner/BrovantaLinker"
import { BrovantaPixel } from "./partner/BrovantaPixel"

export type BoosterPressableProps = PressableProps & { companyAd: CompanyAd }

/** Whatever shows an ad is pressed through this. The insurance partner counts what happens to its own ads. */
export const BoosterPressable = observer(({ companyAd, ...rest }: BoosterPressableProps) => {
  const { title, company } = companyAd
  const label = `${translate("booster-ad.sponsored-indicator")}: ${title}, ${company.name}`
  if (!companyAd.isBrovantaBooster) return <Pressable aria-label={label} {...rest} />

  // Takes `onPress` out, so the caller's handler doesn't run for partner ads.
  const { onPress: _, ...partnerProps } = rest
  return (
    <>
      <BrovantaLinker aria-label={label} {...partnerProps} />
      {__FLAGS__.BROVANTA_AUG_24 && <BrovantaPixel />}
    </>
  )
})
