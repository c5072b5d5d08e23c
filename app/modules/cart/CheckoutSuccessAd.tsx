import { observer } from "mobx-react-lite"
import { BoosterPressable, getCompanyAdCardDimensions, Image } from "@/components/ComponentsIndex"
import { useBrovantaBooster } from "@/components/company-ad/partner/useBrovantaLinker"
import { useCart } from "@/hooks/HooksIndex"

const { bannerHeight, cardWidth } = getCompanyAdCardDimensions()

/** The insurance partner's banner for those who have just bought tickets. */
export const CheckoutSuccessAd = observer(() => {
  const companyAd = useBrovantaBooster()
  const { cart } = useCart()
  if (!companyAd || !cart.checkoutCompleted) return null
  return (
    <BoosterPressable companyAd={companyAd}>
      <Image
        source={companyAd.bannerImage.get("xl")}
        width={cardWidth}
        height={bannerHeight}
        borderRadius="s"
      />
    </BoosterPressable>
  )
})
