/*
 * Chooses the variant and translation key of an application's status label from its type and
 * status alone, by a chain of early returns whose order matters.
 */
import type { TxKeyPath } from "@/i18n/I18nIndex"
import type { StatusVariant } from "@/components/status/useStatusColors"
import type { MembershipApplication } from "@/models/membership/MembershipApplicationModel"

type Specs = { variant: StatusVariant; tx: TxKeyPath }

/** How an application stands, in a word or two. */
export const getApplicationStatusSpecs = ({
  status,
  type,
}: Pick<MembershipApplication, "status" | "type">): Specs => {
  // Goes before the status checks: an invitation that is pending_review would otherwise read as
  // under review.
  if (type === "invitation") return { variant: "information", tx: "membership-application.status.invited" }
  if (status === "pending_review") {
    return { variant: "information", tx: "membership-application.status.under-review" }
  }
  // Whatever is left and not rejected needs something done, such as needs_more_info and
  // awaiting_completion.
  return status === "rejected"
    ? { variant: "alert", tx: "membership-application.status.rejected" }
    : { variant: "warning", tx: "membership-application.status.action-needed" }
}
