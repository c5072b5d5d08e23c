/*
 * Builds membership type records for tests, one as lists have it and one in full, where fullDto
 * starts from partialDto. `changes` is spread last and shallowly: a given field replaces the whole
 * default, so a changed `application` must be complete. The source "kivo" is supported, so the
 * mappers don't turn these records into null.
 */
import type { DepartmentDto } from "../department/departmentMapper"
import type { MembershipTypeDto } from "./membershipTypeMapper"
import type { PartialMembershipTypeDto } from "./partialMembershipTypeMapper"

const file = { url: "/picture" }
/**
 * The sizes share one file object, so a test that altered it would change them all.
 */
const image = {
  blurHash: "LEHV6nWB2yk8",
  original: file,
  thumbnail1024: file,
  thumbnail512: file,
  thumbnail256: file,
  thumbnail64: file,
}

/**
 * The full department, which fullDto puts in place of the short one of partialDto. Its currency is
 * what the mappers give the periods. Months in Date.UTC count from 0, so the status updates below
 * date from 1, 3 and 2 March, out of order, which lets a test see the sorting.
 */
const choir: DepartmentDto = {
  departmentKey: "choir",
  name: "Choir",
  logo: null,
  followerCount: 3,
  isFollowing: false,
  orgNodeKey: "fyris",
  orgNodeName: "Fyris",
  orgNodeType: "school",
  currency: "SEK",
}

/** A membership type as a list has it. */
export const partialDto = (changes: Partial<PartialMembershipTypeDto> = {}): PartialMembershipTypeDto => ({
  membershipTypeKey: "singer",
  backgroundImage: image,
  logo: image,
  createdAt: Date.UTC(2025, 0, 1),
  name: "Singer",
  source: "kivo",
  memberDetails: null,
  application: null,
  department: { departmentKey: "choir", name: "Choir", logo: null },
  ...changes,
})

/** The same type on its own page: the student has applied, and the department wants other answers. */
export const fullDto = (changes: Partial<MembershipTypeDto> = {}): MembershipTypeDto => ({
  ...partialDto(),
  department: choir,
  description: "For those who sing",
  type: "needs_approval",
  membershipPeriods: [],
  userMembershipPeriods: [],
  application: {
    membershipApplicationKey: "application",
    status: "needs_more_info",
    type: "application",
    createdAt: Date.UTC(2025, 2, 1),
    statusUpdatedAt: Date.UTC(2025, 2, 3),
    requestedMembershipPeriods: [],
    statusUpdates: [
      { status: "pending_review", timestamp: Date.UTC(2025, 2, 1), note: null, needsMoreInfoReason: null },
      {
        status: "needs_more_info",
        timestamp: Date.UTC(2025, 2, 3),
        note: "Which voice?",
        needsMoreInfoReason: "answers",
      },
      {
        status: "needs_more_info",
        timestamp: Date.UTC(2025, 2, 2),
        note: "Call us",
        needsMoreInfoReason: "other",
      },
    ],
  },
  ...changes,
})
