/*
 * Models how to reach a person or an organisation: by email, phone, website and social links, each
 * stored with the id that event records use for it. `hasContactDetails` builds on
 * `hasMoreThanEmail` and adds the email to it.
 */
import { type Instance, types } from "mobx-state-tree"

import { EventRecordSocialModel } from "./EventRecordSocialModel"
import { SocialTypeModel } from "./SocialTypeModel"

/**
 * Named like the field, so that the models below can take it in shorthand.
 */
const recordTargetId = EventRecordSocialModel

const SocialModel = types.model("Social", { recordTargetId, type: SocialTypeModel, url: types.string })

export const ContactDetailsModel = types
  .model("ContactDetails", {
    email: types.maybeNull(types.model("ContactEmail", { recordTargetId, address: types.string })),
    name: types.maybeNull(types.string),
    phone: types.maybeNull(types.model("ContactPhone", { recordTargetId, number: types.string })),
    website: types.maybeNull(types.model("ContactWebsite", { recordTargetId, url: types.string })),
    socials: types.array(SocialModel),
  })
  .views((self) => ({
    get hasMoreThanEmail(): boolean {
      // An empty name counts as none, while the phone and website count as soon as they aren't
      // null.
      return self.socials.length > 0 || Boolean(self.name || self.phone || self.website)
    },
  }))
  .views((self) => ({
    get hasContactDetails(): boolean {
      return self.hasMoreThanEmail || self.email !== null
    },
  }))

export type Social = Instance<typeof SocialModel>
export type ContactDetails = Instance<typeof ContactDetailsModel>
