export { contactDetailsMapper } from "@/services/api/value/contactDetailsMapper"
export { type ContactDetails, ContactDetailsModel, type Social } from "./ContactDetailsModel"
export type { SocialType } from "./socialType"
