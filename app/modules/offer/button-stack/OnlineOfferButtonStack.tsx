/*
 * Offers a single button that leads to the website of an online offer without a code.
 */
import { ButtonStack } from "@/components/ComponentsIndex"
import type { OnlineOffer } from "@/models/ModelsIndex"
import { useOpenOffer } from "../useOpenOffer"
import type { OfferButtonStackProps } from "./OfferButtonStack"
import { runIfEligible } from "./runIfEligible"

export const OnlineOfferButtonStack = ({ offer, ...rest }: OfferButtonStackProps<OnlineOffer>) => {
  const openOffer = useOpenOffer(offer)
  return (
    <ButtonStack
      {...rest}
      primaryCta={{
        tx: "offers.main-cta.go-to-website",
        trailingIcon: "arrow-top-right-on-square",
        // Opening is handed over as a callback, so it waits for the eligibility check.
        onPress: () => runIfEligible(offer, () => void openOffer()),
      }}
    />
  )
}
