import { useEffect } from "react"
import { useIsFocused } from "@react-navigation/native"
import { useTicketCart } from "@/hooks/HooksIndex"

/** Takes out of the cart what the organiser no longer sells: it has no card to do so. A running purchase is let be. */
export const useRemoveWithdrawnTickets = () => {
  const { ticketCart } = useTicketCart()
  const isFocused = useIsFocused()
  const withdrawn = ticketCart.addedEntryCategories.filter(({ ticketType }) => !ticketType)

  useEffect(() => {
    if (isFocused) withdrawn.forEach((category) => category.setQuantity(0))
  })
}
