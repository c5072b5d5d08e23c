/**
 * Reduces an application to its key, status and type, the part that lists and full records share;
 * other fields, such as a list's department, are dropped.
 */
export type MembershipApplicationStatus =
  "pending_review" | "rejected" | "withdrawn" | "needs_more_info" | "awaiting_completion" | "completed"

export type PartialMembershipApplicationDto = {
  membershipApplicationKey: string
  status: MembershipApplicationStatus
  type: "application" | "invitation"
}

export const partialMembershipApplicationMapper = ({
  membershipApplicationKey,
  status,
  type,
}: PartialMembershipApplicationDto) => ({ key: membershipApplicationKey, status, type })
