/*
 * Builds server answers for tests, each from defaults that a test can vary. Dates are reckoned
 * from the moment of the call, so the ticket sale began a day ago and ends in a day, just as the
 * two-hour concert starts. The given `fields` are spread last and replace whole values: a test
 * that passes its own `host` must give all of it. A membership type built without a status has
 * null `memberDetails`.
 */
import { Time } from "@/utils/Time"

import type { PartialMembershipTypeDto } from "../membership/partialMembershipTypeMapper"
import type { TicketTypeDto } from "../ticket/ticketTypeMapper"
import { imageDto } from "../value/imageDto.fixture"
import type { ActivityDto } from "./activityMapper"

/**
 * The membership type and the concert's host both use it, so their department keys match.
 * Membership types hold this very object, so changing it in one test would show in others.
 */
const department = { departmentKey: "choir", name: "The choir", logo: null }

/** For tests: a membership that the student has, unless its status says otherwise. */
export const membershipTypeDto = (
  key: string,
  status?: "active" | "expired" | "pending",
): PartialMembershipTypeDto => ({
  membershipTypeKey: key,
  backgroundImage: imageDto,
  createdAt: 0,
  logo: imageDto,
  name: key,
  source: "kivo",
  application: null,
  memberDetails: status ? { fullName: "Ada Lind", membershipId: 1, status, timestamp: null } : null,
  department,
})

/** For tests: a ticket type that is on sale to everybody. */
export const ticketTypeDto = (fields: Partial<TicketTypeDto> = {}): TicketTypeDto => ({
  ticketTypeKey: "standard",
  availableTicketCount: 45,
  description: null,
  endDate: Date.now() + Time.DAY,
  isTransferable: true,
  hasDiscountCodes: false,
  maxTicketCountPerUser: 2,
  name: "Standard",
  price: 10_000,
  startDate: Date.now() - Time.DAY,
  ticketCount: 120,
  ...fields,
})

/** For tests: tomorrow's concert. */
export const activityDto = (fields: Partial<ActivityDto> = {}): ActivityDto => ({
  activityKey: "concert",
  contact: { email: "choir@kivo.test", name: null },
  coverImage: imageDto,
  createdAt: Date.now() - Time.DAY,
  departmentCurrency: "SEK",
  description: "We sing.",
  endDate: Date.now() + Time.DAY + 2 * Time.HOUR,
  host: {
    ...department,
    followerCount: 1,
    isFollowing: false,
    orgNode: { orgNodeKey: "school", name: "School", type: "school" },
  },
  isSaved: false,
  location: { description: null, label: "Main hall", link: null },
  questions: [],
  questionsActivated: true,
  showAttendance: false,
  startDate: Date.now() + Time.DAY,
  title: "Concert",
  ...fields,
})
