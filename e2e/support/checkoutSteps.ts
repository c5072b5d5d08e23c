import type { Visitor } from "./visitorOf"

/** What a visitor does to buy something. */
export const checkoutSteps = (visitor: Visitor) => {
  const { press, shown } = visitor
  return {
    addTicket: (ticketType: string) => shown("group", ticketType).getByRole("button").first().click(),
    chooseCard: async (digits: string) => {
      await press(/^(Payment method|Betalsätt): /)
      await visitor.page.getByRole("radio", { name: digits }).click()
      await press(/^(Use this card|Använd kortet)$/)
      await visitor.button(new RegExp(`: •••• ${digits}$`)).waitFor()
    },
    /** Whoever hasn't saved a card has none to start with. */
    addCard: async (digits: string) => {
      await shown("link", "+ Add payment method").click()
      await visitor.page.getByRole("radio", { name: digits }).click()
      await press(/^(Use this card|Använd kortet)$/)
    },
  }
}
