export { contactDetailsMapper } from "@/services/api/shared/contactDetailsMapper"
export { type ContactDetails, ContactDetailsModel, type Social } from "./ContactDetailsModel"
export type { SocialType } from "./socialType"
