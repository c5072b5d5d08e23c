/*
 * Maps the application inside a full membership type record. The fields shared with lists stay at
 * the top, and what just the full record has goes under `details`. The periods become a lookup by
 * key, whose keys findMembershipApplication compares with the periods asked for.
 */
import { byKey } from "@/utils/byKey"

import type { DepartmentCurrency } from "./membershipPeriodMapper"
import {
  type MembershipApplicationStatus,
  type PartialMembershipApplicationDto,
  partialMembershipApplicationMapper,
} from "./partialMembershipApplicationMapper"
import {
  type RequestedMembershipPeriodDto,
  requestedMembershipPeriodMapper,
} from "./requestedMembershipPeriodMapper"

/**
 * The reason belongs to the status "needs_more_info"; an entry such as "pending_review" carries
 * null.
 */
type StatusUpdateDto = {
  needsMoreInfoReason: "answers" | "other" | null
  note: string | null
  status: MembershipApplicationStatus
  timestamp: number
}

export type MembershipApplicationDto = PartialMembershipApplicationDto & {
  createdAt: number
  requestedMembershipPeriods: RequestedMembershipPeriodDto[]
  statusUpdatedAt: number
  statusUpdates: StatusUpdateDto[]
}

const membershipApplicationStatusUpdateMapper = ({
  needsMoreInfoReason,
  note,
  status,
  timestamp,
}: StatusUpdateDto) => ({ needsMoreInfoReason, note, status, timestamp })

/** Takes the record of the whole membership type, whose department says what the periods are priced in. */
export const membershipApplicationMapper = ({
  application,
  department,
}: {
  application?: MembershipApplicationDto | null
  department: { currency?: DepartmentCurrency | null }
}) => {
  // Without an application there is nothing to price, so this comes before the department is read.
  if (!application) return null
  const periodMapper = requestedMembershipPeriodMapper(department.currency ?? null)

  // Status updates come out newest first, whatever order the server sent: 1, 3 and 2 March become
  // 3, 2 and 1 March. The sort works on the array that map made, so the record itself keeps its
  // order.
  return {
    ...partialMembershipApplicationMapper(application),
    details: {
      createdAt: application.createdAt,
      requestedMembershipPeriods: byKey(application.requestedMembershipPeriods.map(periodMapper)),
      statusUpdatedAt: application.statusUpdatedAt,
      statusUpdates: application.statusUpdates
        .map(membershipApplicationStatusUpdateMapper)
        .sort((a, b) => b.timestamp - a.timestamp),
    },
  }
}
