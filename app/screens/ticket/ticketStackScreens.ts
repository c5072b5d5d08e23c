// Loaded together, so that a ticket's code still opens when the connection is lost at the door.
export { QrModal } from "./QrModal"
export { TicketScreen } from "./TicketScreen"
