export { ticketTypeMapper } from "@/services/api/ticket/ticketTypeMapper"
export { type TicketType, TicketTypeModel } from "./TicketTypeModel"
