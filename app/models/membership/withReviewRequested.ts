import type { MembershipApplicationSnapshot } from "./MembershipApplicationModel"

/** How an application stands once the server has taken the request for another review. */
export const withReviewRequested = (
  application: MembershipApplicationSnapshot,
): MembershipApplicationSnapshot => {
  const { details } = application
  const timestamp = Date.now()
  const status = "pending_review"
  return {
    ...application,
    status,
    details: details && {
      ...details,
      statusUpdatedAt: timestamp,
      statusUpdates: [
        { status, timestamp, note: null, needsMoreInfoReason: null },
        ...(details.statusUpdates ?? []),
      ],
    },
  }
}
