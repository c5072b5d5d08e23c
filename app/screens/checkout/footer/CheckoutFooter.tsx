/*
 * Puts the total above one of four button stacks, chosen from how far the purchase has come.
 * Buttons is an observer of its own, so a change of status swaps the stack without rendering the
 * rest of the footer.
 */
import { observer } from "mobx-react-lite"

import { Separator } from "@/components/ComponentsIndex"
import { useCart } from "@/hooks/HooksIndex"
import { CheckoutBottomLine } from "@/modules/ModulesIndex"
import { useKeepAwake } from "@/platform/keepAwake/useKeepAwake"

import { CheckoutCompletedButtonStack } from "./CheckoutCompletedButtonStack"
import { PaymentButtonStack } from "./PaymentButtonStack"
import { ReservationButtonStack } from "./ReservationButtonStack"
import { WaitingStack } from "./WaitingStack"

const Buttons = observer(() => {
  const { checkoutCompleted, purchaseStatus, shouldProcessPayment, willAutoReserveTicketsAt } = useCart().cart
  // Stays above the early returns because it is a hook. The screen must not sleep during the wait
  // for an automatic reservation.
  useKeepAwake(Boolean(willAutoReserveTicketsAt) || purchaseStatus === "pending")

  if (checkoutCompleted) return <CheckoutCompletedButtonStack />
  if (purchaseStatus === "idle" || purchaseStatus === "error") return <ReservationButtonStack />
  return purchaseStatus === "done" && shouldProcessPayment ? <PaymentButtonStack /> : <WaitingStack />
})

/** The total, and the next thing to do. */
export const CheckoutFooter = () => (
  <>
    <Separator />
    <CheckoutBottomLine />
    <Buttons />
  </>
)
