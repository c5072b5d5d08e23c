import { types } from "mobx-state-tree"

import { CONTACT_LINKS, CONTACT_OWNERS, getRecordIdBuilder } from "@/services/api/value/getRecordIdBuilder"

/** Every contact link of every kind of entity, as event records name it. */
export const EventRecordSocialModel = types.enumeration(
  "EventRecordSocial",
  CONTACT_OWNERS.flatMap((owner) => CONTACT_LINKS.map(getRecordIdBuilder(owner))),
)
