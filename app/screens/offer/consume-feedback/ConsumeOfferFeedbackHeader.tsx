/*
 * Picks one of three headers from the consume state of the offer, tested in a fixed order:
 * success, then an error message, then an error without one. Each puts its own gradient, icon and
 * texts into the same container. Success and a message also let taps throw confetti; the general
 * error doesn't.
 */
import { observer } from "mobx-react-lite"
import { Icon, Text } from "@/components/ComponentsIndex"
import type { IconName } from "@/components/icon/Icon"
import { type FullOffer, isConsumableOffer } from "@/models/ModelsIndex"
import { ConsumeOfferFeedbackHeaderContainer } from "./ConsumeOfferFeedbackHeaderContainer"
import { errorGradient, failureGradient, successGradient } from "./gradients"
import { OfferConsumableETA } from "./OfferConsumableETA"

const LargeIcon = ({ name }: { name: IconName }) => <Icon solid name={name} size={120} color="iconLight" />
/**
 * The const assertion keeps the literal types, which would widen to string and no longer fit the
 * props of Text when spread.
 */
const title = { variant: "displayXs", textAlign: "center" } as const
const message = { variant: "bodyMd", textAlign: "center" } as const

/** How redeeming the offer went, for the student and whoever stands behind the counter. */
export const ConsumeOfferFeedbackHeader = observer(({ offer }: { offer: FullOffer }) => {
  const { consumeStatus, consumeErrorMessage } = offer

  if (consumeStatus === "done") {
    return (
      <ConsumeOfferFeedbackHeaderContainer gradient={successGradient} hasConfetti>
        <LargeIcon name="check-circle" />
        <Text tx="offers.consume-feedback-screen.success.title" {...title} />
        <Text tx="offers.consume-feedback-screen.success.message" {...message} />
      </ConsumeOfferFeedbackHeaderContainer>
    )
  }
  // Tested before the error status, so that a specific message wins over the general text below.
  if (consumeErrorMessage) {
    // The time is read from consumable offers only. Without one the message stands alone, with no
    // line break or countdown after it.
    const consumableAt = isConsumableOffer(offer) ? offer.details.consumeMethod.consumableAt : null
    return (
      <ConsumeOfferFeedbackHeaderContainer gradient={failureGradient} hasConfetti>
        <LargeIcon name="clock" />
        <Text {...title} color="textLight">
          {consumeErrorMessage}
          {consumableAt && (
            <>
              {"\n"}
              <OfferConsumableETA consumableAt={consumableAt} />
            </>
          )}
        </Text>
      </ConsumeOfferFeedbackHeaderContainer>
    )
  }
  // With any other status this yields false, which React renders as nothing.
  return (
    consumeStatus === "error" && (
      <ConsumeOfferFeedbackHeaderContainer gradient={errorGradient}>
        <LargeIcon name="exclamation-triangle" />
        <Text tx="offers.consume-feedback-screen.error.title" {...title} />
        <Text tx="offers.consume-feedback-screen.error.message" {...message} />
      </ConsumeOfferFeedbackHeaderContainer>
    )
  )
})
