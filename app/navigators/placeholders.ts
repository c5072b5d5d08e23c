/*
 * Exports placeholder screens under the names of the two checkout navigators.
 */
import { placeholderScreen } from "@/placeholder/placeholder"

export const MembershipCheckoutStackNavigator = placeholderScreen("MembershipCheckoutStackNavigator")
export const TicketCheckoutStackNavigator = placeholderScreen("TicketCheckoutStackNavigator")
