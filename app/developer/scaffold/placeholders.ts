import { placeholderComponent } from "@/placeholder/placeholder"

// They prepare a cart for the screens that need one.
export const MembershipCheckoutContainer = placeholderComponent("MembershipCheckoutContainer")
export const TicketCheckoutContainer = placeholderComponent("TicketCheckoutContainer")
