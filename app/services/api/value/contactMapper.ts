import { type ContactOwner, getRecordIdBuilder } from "./getRecordIdBuilder"

export type ContactDto = { email: string | null; name: string | null; phone?: string | null }

/** Maps whom to ask about an activity, an offer or a job. */
export const contactMapper = ({ email, name, phone }: ContactDto, owner: ContactOwner) => {
  const recordId = getRecordIdBuilder(owner)
  return {
    email: email ? { recordTargetId: recordId("eml"), address: email } : null,
    name,
    phone: phone ? { recordTargetId: recordId("phn"), number: phone } : null,
    socials: [],
    website: null,
  }
}
