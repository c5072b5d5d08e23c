/**
 * Describes membership applications with their answers and history, and makes the sample ones. The
 * present state has no field of its own: statusUpdate builds one dated entry, each application
 * carries a list of them, and statusOf and isOpen work from the last. Invitations share the shape
 * of applications but start at "awaiting_completion", where the sample application starts at
 * "pending_review". Times are counted back from the moment of the call.
 */
export type ApplicationStatus =
  "pending_review" | "rejected" | "withdrawn" | "needs_more_info" | "awaiting_completion" | "completed"

export type StatusUpdate = {
  status: ApplicationStatus
  timestamp: number
  note: string | null
  needsMoreInfoReason: "answers" | "other" | null
}

/**
 * The type tells which key names the question. A multichoice answer holds one option key, so it
 * picks a single option.
 */
export type MembershipAnswer =
  | { type: "checkbox"; membershipCheckboxQuestionKey: string; isChecked: boolean }
  | { type: "freetext"; membershipFreetextQuestionKey: string; answer: string }
  | {
      type: "multichoice"
      membershipMultichoiceQuestionKey: string
      membershipMultichoiceOptionKey: string
    }

export type MembershipApplication = {
  membershipApplicationKey: string
  membershipTypeKey: string
  /** Nobody's yet while an invitation is only a link. */
  userKey: string | null
  type: "application" | "invitation"
  createdAt: number
  /** The discount is an amount off, promised by the department. */
  requestedPeriods: { membershipPeriodKey: string; discount: number }[]
  answers: MembershipAnswer[]
  /** Oldest first; the last one is where the application stands. */
  statusUpdates: StatusUpdate[]
}

const HOUR = 3600 * 1000

/**
 * The spread comes last, so whatever more names wins over the defaults, even the status. With only
 * "rejected" given, the entry is dated now and both explanations are null.
 */
export const statusUpdate = (status: ApplicationStatus, more: Partial<StatusUpdate> = {}): StatusUpdate => ({
  status,
  timestamp: Date.now(),
  note: null,
  needsMoreInfoReason: null,
  ...more,
})

/**
 * Needs at least one entry: on an empty list at(-1) gives undefined, and reading its status
 * throws.
 */
export const statusOf = ({ statusUpdates }: MembershipApplication) => statusUpdates.at(-1)!.status

/** Still something that the student can look at, answer or withdraw. */
export const isOpen = (application: MembershipApplication) =>
  statusOf(application) !== "withdrawn" &&
  statusOf(application) !== "completed" &&
  !(application.type === "invitation" && statusOf(application) === "rejected")

/**
 * Fields in more replace the defaults whole. Whoever passes another createdAt must pass
 * statusUpdates as well, or the first entry stays 20 hours old.
 */
export const newInvitation = (
  membershipApplicationKey: string,
  membershipTypeKey: string,
  userKey: string | null,
  more: Partial<MembershipApplication> = {},
): MembershipApplication => ({
  membershipApplicationKey,
  membershipTypeKey,
  userKey,
  type: "invitation",
  createdAt: Date.now() - 20 * HOUR,
  requestedPeriods: [],
  answers: [],
  statusUpdates: [statusUpdate("awaiting_completion", { timestamp: Date.now() - 20 * HOUR })],
  ...more,
})

export const createMembershipApplications = (): MembershipApplication[] => [
  {
    membershipApplicationKey: "application-robots",
    membershipTypeKey: "robot-builder",
    userKey: "user-ada",
    type: "application",
    createdAt: Date.now() - 50 * HOUR,
    requestedPeriods: [{ membershipPeriodKey: "robot-this-term", discount: 0 }],
    answers: [
      {
        type: "freetext",
        membershipFreetextQuestionKey: "robot-idea",
        answer: "Something that finds my keys",
      },
    ],
    statusUpdates: [statusUpdate("pending_review", { timestamp: Date.now() - 50 * HOUR })],
  },
  newInvitation("invitation-formula", "formula-team", "user-ada", {
    requestedPeriods: [{ membershipPeriodKey: "formula-season", discount: 10000 }],
  }),
  // Whoever opens these links first may join. Somebody already took the second.
  newInvitation("invitation-quay", "quay-crew", null),
  newInvitation("invitation-taken", "formula-team", "user-otto"),
]
