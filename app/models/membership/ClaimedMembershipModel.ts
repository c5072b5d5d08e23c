/*
 * Records the outcome of one claim, with the application and membership type it concerns, and
 * turns its status into a translated text.
 */
import { types } from "mobx-state-tree"

import { translate } from "@/i18n/I18nIndex"

/**
 * Needs an entry for each value of the status enumeration, because statusLabel looks the text up
 * without a fallback.
 */
const statusTexts = {
  already_member: "membership-application.claim-invite.status.already-member",
  claimed_by_other_user: "membership-application.claim-invite.status.claimed-by-other-user",
  success: "membership-application.claim-invite.status.unknonwn",
} as const

/** What came of claiming an invitation. */
export const ClaimedMembershipModel = types
  .model("ClaimedMembership", {
    membershipApplicationKey: types.string,
    status: types.enumeration("ClaimStatus", ["already_member", "claimed_by_other_user", "success"]),
    membershipTypeKey: types.string,
  })
  .views((self) => ({
    /** Says why there is no membership to show. */
    get statusLabel(): string {
      return translate(statusTexts[self.status])
    },
  }))
