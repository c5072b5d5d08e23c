/*
 * Walks a student through buying a ticket, from the list of events to the thanks, and changes the
 * payment card on the way. The steps depend on one another, each using what the one before has
 * opened.
 */
import { checkoutSteps } from "../e2e/support/checkoutSteps"
import type { controlOf } from "../e2e/support/Control"
import type { Visitor } from "../e2e/support/visitorOf"

/** Buys a ticket with the payment provider's own sheet, which browsers don't have. */
export const buyTicket = async (student: Visitor, control: ReturnType<typeof controlOf>) => {
  await control.setProcessingTime(0)
  await student.tab("Events").click()
  await student.button(/^Premiere: Pirates of Fyris, /).click()
  await student.press("Buy")
  await checkoutSteps(student).addTicket("Balcony")
  await student.press("Continue")
  await student.press("Reserve ticket")
  await student.press("Payment method: •••• 4242")
  // Waits until the other card is chosen, so the purchase isn't completed with the first one.
  await student.button("Payment method: •••• 1111").waitFor()
  await student.press("Complete purchase")
  await student.text(/Thank you for your purchase!/).waitFor()
}
