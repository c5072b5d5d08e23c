/*
 * Starts the purchase, either at once or at the release. Before the release the button may only
 * arm the automatic reservation; useAutoReservation gets the same purchase function and calls it
 * when the time has come.
 */
import { observer } from "mobx-react-lite"
import { FadeIn, FadeOut } from "react-native-reanimated"

import { AnimatedBox, ButtonStack } from "@/components/ComponentsIndex"
import { useCart } from "@/hooks/HooksIndex"
import { isMembershipCart, isTicketCart } from "@/models/ModelsIndex"
import { CheckoutStepper } from "@/modules/ModulesIndex"
import { timings } from "@/theme/ThemeIndex"

import { usePurchase } from "../usePurchase"
import { useAutoReservation } from "./useAutoReservation"

/**
 * Built once, so each render passes the same animation.
 */
const exiting = FadeOut.duration(timings.quick)

export const ReservationButtonStack = observer(() => {
  const { cart, checkoutScreenTx } = useCart()
  const purchase = usePurchase()
  useAutoReservation(purchase)

  // Keeps the waiting button with its clock even if canAutoReserveTickets turns false after
  // arming.
  const isArmed = Boolean(cart.willAutoReserveTicketsAt)
  // Decides only the label. A free membership without a review reads as completing the purchase,
  // since no further step follows.
  const needsConfirmation =
    isTicketCart(cart) ||
    cart.shouldProcessPayment ||
    (isMembershipCart(cart) && cart.membershipType.requiresReview)
  // The browser's forward button leads to the checkout of an order that has been completed or given up.
  const isEmpty = isTicketCart(cart) && !cart.hasItems
  const txOptions = { count: cart.totalNumberOfEntries }

  return (
    <AnimatedBox entering={FadeIn} exiting={exiting}>
      <ButtonStack
        removeSeparator
        primaryCta={
          cart.canAutoReserveTickets || isArmed
            ? {
                tx: "ticket-checkout.auto-reserve-tickets:button-text",
                txOptions,
                loading: isArmed,
                showClockSpinner: true,
                // Buys nothing yet: it sets the time that isArmed and useAutoReservation look at.
                onPress: () => cart.setWillAutoReserveTickets(),
              }
            : {
                tx: needsConfirmation
                  ? checkoutScreenTx.confirmPurchaseCta
                  : "checkout.complete-purchase:button-text",
                txOptions,
                disabled: isEmpty || cart.availability.status === "pending" || cart.isOrderedElsewhere,
                onPress: purchase,
              }
        }
      >
        {isTicketCart(cart) && <CheckoutStepper marginBottom="contentMarginXs" />}
      </ButtonStack>
    </AnimatedBox>
  )
})
