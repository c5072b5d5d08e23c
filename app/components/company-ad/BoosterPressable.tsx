import { observer } from "mobx-react-lite"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { translate } from "@/i18n/I18nIndex"
import type { CompanyAd } from "@/models/company-ad/CompanyAdModel"

export type BoosterPressableProps = PressableProps & { companyAd: CompanyAd }

/** Whatever shows an ad is pressed through this. */
export const BoosterPressable = observer(({ companyAd, ...rest }: BoosterPressableProps) => {
  const { title, company } = companyAd
  const label = `${translate("booster-ad.sponsored-indicator")}: ${title}, ${company.name}`
  return <Pressable aria-label={label} {...rest} />
})
