/*
 * Shows a partner's banner, pressable as a whole and sized by the shared ad card dimensions, once
 * the cart's checkout is completed.
 */
import { observer } from "mobx-react-lite"
import { BoosterPressable, Image } from "@/components/ComponentsIndex"
import { useBrovantaBooster } from "@/components/company-ad/partner/useBrovantaLinker"
import { useCompanyAdCardDimensions } from "@/components/company-ad/useCompanyAdCardDimensions"
import { useCart } from "@/hooks/HooksIndex"

/** The insurance partner's banner for those who have just bought tickets. */
export const CheckoutSuccessAd = observer(() => {
  const companyAd = useBrovantaBooster()
  const { cart } = useCart()
  const { bannerHeight, cardWidth } = useCompanyAdCardDimensions()
  // The return comes after the hooks, since React needs the same hooks in each render. As the cart
  // is observed, the banner can appear as soon as the checkout completes.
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
