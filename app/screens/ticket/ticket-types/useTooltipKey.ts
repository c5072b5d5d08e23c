import { useState } from "react"
import { useTicketCart } from "@/hooks/HooksIndex"

/** The ticket type whose counter is explained: the first that can be chosen before its release, and no other after it. */
export const useTooltipKey = () => {
  const { ticketCart } = useTicketCart()
  const early = ticketCart.entryCategoriesByStatusAndName.filter(
    ({ ticketType }) => ticketType?.canBeAddedToCart && ticketType.status !== "selling",
  )
  const firstKey = early[0]?.key
  const [key, setKey] = useState(firstKey)
  if (!key && firstKey) setKey(firstKey)
  return early.some((category) => category.key === key) ? key : undefined
}
