import { placeholderComponent } from "@/placeholder/placeholder"

// They prepare a cart, or a ticket in transfer, for the screens that need one.
export const MembershipCheckoutContainer = placeholderComponent("MembershipCheckoutContainer")
export const TicketCheckoutContainer = placeholderComponent("TicketCheckoutContainer")
export const TransferTicketContainer = placeholderComponent("TransferTicketContainer")
