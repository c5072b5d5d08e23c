/*
 * Offers a single button that opens the code screen of an online offer, passing only the offer's
 * key along.
 */
import { useNavigation } from "@react-navigation/native"
import { ButtonStack } from "@/components/ComponentsIndex"
import type { OnlineOffer } from "@/models/ModelsIndex"
import { useRecordContext } from "@/utils/records/useRecordContext"
import type { OfferButtonStackProps } from "./OfferButtonStack"
import { runIfEligible } from "./runIfEligible"

export const OnlineOfferWithCodeButtonStack = ({ offer, ...rest }: OfferButtonStackProps<OnlineOffer>) => {
  const navigation = useNavigation()
  const context = useRecordContext()
  const showCode = () => {
    navigation.navigate("offerCode", { offerKey: offer.key })
    // Recorded inside the callback, so a press that the eligibility check holds back leaves no
    // record of a code being opened.
    void offer.record({ element: "btn", action: "opn", target: "offr_code", context })
  }
  return (
    <ButtonStack
      {...rest}
      primaryCta={{
        tx: "offers.main-cta.get-discount-code",
        onPress: () => runIfEligible(offer, showCode),
      }}
    />
  )
}
