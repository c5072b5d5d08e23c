/*
 * Turns the answer to a scan into the app's form. The activity key and the session id come from
 * the request, not from the answer, and each mapping draws a fresh session key, so the same dto
 * mapped twice gives two distinct results. Dates become milliseconds, and a missing list of
 * memberships or a missing holder becomes null.
 */
import { generateUid } from "@/utils/generateUid"

import { nullableDateMapper } from "../nullableDateMapper"
import type { ScanRequest } from "./ScanRequest"

/** A date and time as text, or in milliseconds since 1970. */
type DateDto = string | number

type RequiredMembershipDto = {
  expiredAt?: DateDto | null
  membershipTypeName: string
  validFrom?: DateDto | null
}

/** The answer to a scan. */
export type MorvellsTicketDto = {
  ticketPurchaseKey: string
  activityTitle: string
  claimedAt: DateDto
  requiredMemberships?: RequiredMembershipDto[] | null
  status: "alreadyConsumed" | "refunded" | "successfullyConsumed" | "transferred" | "emailTransferred"
  statusUpdatedAt: DateDto
  ticketHolder?: { name: string; email: string; type: "user" | "email" } | null
  ticketTypeName: string
}

const requiredMembershipMapper = ({ expiredAt, membershipTypeName, validFrom }: RequiredMembershipDto) => ({
  expiredAt: nullableDateMapper(expiredAt),
  membershipTypeName,
  validFrom: nullableDateMapper(validFrom),
})

/**
 * The status emailTransferred is folded into transferred, so readers have four statuses to handle
 * instead of five. new Date() takes both forms of a date: "1970-01-01T00:00:01Z" and 1000 both
 * give 1000.
 */
export const morvellsTicketMapper = (dto: MorvellsTicketDto, { activityKey, sessionId }: ScanRequest) => ({
  key: dto.ticketPurchaseKey,
  activityKey,
  activityTitle: dto.activityTitle,
  claimedAt: new Date(dto.claimedAt).getTime(),
  requiredMemberships: dto.requiredMemberships?.map(requiredMembershipMapper) ?? null,
  sessionId,
  /** Tells this answer from the next, which may be about the same ticket. */
  sessionKey: generateUid(),
  status: dto.status === "emailTransferred" ? ("transferred" as const) : dto.status,
  statusUpdatedAt: new Date(dto.statusUpdatedAt).getTime(),
  ticketHolder: dto.ticketHolder
    ? { name: dto.ticketHolder.name, email: dto.ticketHolder.email, type: dto.ticketHolder.type }
    : null,
  ticketTypeName: dto.ticketTypeName,
})
