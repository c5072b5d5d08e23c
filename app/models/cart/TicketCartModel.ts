import { cartFactory } from "./cartFactory"

export const TicketCartModel = cartFactory("TicketCart", "ticket")
