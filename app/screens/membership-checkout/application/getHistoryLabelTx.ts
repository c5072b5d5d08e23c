/*
 * Turns a status and an application's type into the translation key of a history entry. Two
 * statuses read differently for an invitation: "awaiting_completion" gives "invite-received"
 * instead of "application-approved", and "rejected" gives "invite-rejected".
 */
import type { MembershipApplication } from "@/models/membership/MembershipApplicationModel"

/** What has happened to an application or an invitation when its status changed. */
const getLabel = (status: MembershipApplication["status"], type: MembershipApplication["type"]) => {
  const isInvitation = type === "invitation"
  switch (status) {
    case "pending_review":
      return "application-pending-review"
    case "needs_more_info":
      return "application-needs-more-info"
    case "awaiting_completion":
      return isInvitation ? "invite-received" : "application-approved"
    case "completed":
      return "purchase-completed"
    case "withdrawn":
      return "application-withdrawn"
    case "rejected":
      return isInvitation ? "invite-rejected" : "application-rejected"
  }
}

/**
 * The const assertion keeps the key's type a union of the possible literals instead of a plain
 * string, so it can be checked against the known translation keys.
 */
export const getHistoryLabelTx = (
  status: MembershipApplication["status"],
  type: MembershipApplication["type"],
) => `membership-application.detail-screen.history-section.status-label.${getLabel(status, type)}` as const
