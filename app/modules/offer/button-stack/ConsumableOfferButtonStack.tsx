/*
 * Starts redeeming and lets the offer's status drive the rest: a press counts only when idle,
 * pending shows as loading, and a result of either kind opens the feedback screen.
 */
import { useEffect } from "react"
import { useNavigation } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import { ButtonStack } from "@/components/ComponentsIndex"
import type { ConsumableOffer } from "@/models/ModelsIndex"
import { useRecordContext } from "@/utils/records/useRecordContext"
import type { OfferButtonStackProps } from "./OfferButtonStack"
import { runIfEligible } from "./runIfEligible"

export const ConsumableOfferButtonStack = observer(
  ({ offer, ...rest }: OfferButtonStackProps<ConsumableOffer>) => {
    const navigation = useNavigation()
    const context = useRecordContext()
    const { key, consumeStatus } = offer

    // Failures go to the feedback screen too. Being a boolean, it changes when a result arrives or
    // is reset, so the effect doesn't navigate on each change of status.
    const hasResult = consumeStatus === "done" || consumeStatus === "error"
    useEffect(() => {
      if (hasResult) navigation.navigate("consumeOfferFeedback", { offerKey: key })
    }, [hasResult, key, navigation])

    const redeem = () => {
      // A second press may come before the answer to the first has covered the button.
      if (offer.consumeStatus !== "idle") return
      // Neither call is awaited, so the press is recorded whether or not redeeming succeeds.
      void offer.consume()
      void offer.record({ element: "btn_cnsm", action: "opn", target: "offr", context })
    }
    return (
      <ButtonStack
        {...rest}
        primaryCta={{
          tx: "offers.main-cta.redeem-in-store",
          loading: consumeStatus === "pending",
          // The eligibility check comes first; redeem runs only if it is called from there.
          onPress: () => runIfEligible(offer, redeem),
        }}
      />
    )
  },
)
