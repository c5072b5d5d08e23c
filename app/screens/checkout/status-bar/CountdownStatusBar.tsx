/*
 * Shows the time left until the release, and marks the cart as selling when the countdown ends.
 */
import { observer } from "mobx-react-lite"

import { StatusBar } from "@/components/ComponentsIndex"
import { useCart } from "@/hooks/HooksIndex"
import { useCountdown } from "@/hooks/countdown/useCountdown"

/** Counts down to the release of what is in the cart. */
export const CountdownStatusBar = observer(() => {
  const { cart } = useCart()
  const eta = useCountdown(cart.availability.date, () => cart.setSelling())
  // The text tells whether the tickets will then be reserved automatically or the buyer must act.
  const tx = cart.willAutoReserveTicketsAt
    ? "ticket-checkout.will-auto-reserve-tickets:info-text"
    : "ticket-checkout.pending-release:info-text"
  return <StatusBar role="timer" tx={tx} txOptions={{ eta, count: cart.totalNumberOfEntries }} />
})
