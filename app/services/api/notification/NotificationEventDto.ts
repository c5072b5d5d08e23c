/** What the server tells students about. */
export const NotificationEventDto = {
  ActivitiesCreated: "activities_created",
  ActivityCancelled: "activity_cancelled",
  ActivityCreated: "activity_created",
  ActivityPostCreated: "activity_post_created",
  ActivityPostCommentCreated: "activity_post_comment_created",
  ActivityQuestionAnswered: "activity_question_answered",
  ActivityStartDateChanged: "activity_start_date_changed",
  ActivityStartingSoon: "activity_starting_soon",
  CompaniesCreated: "companies_created",
  CompaniesMatched: "companies_matched",
  CompanyCreated: "company_created",
  CompanyMatched: "company_matched",
  CompanyPostCreated: "company_post_created",
  CompanyPostCommentCreated: "company_post_comment_created",
  DepartmentCreated: "department_created",
  DepartmentPostCreated: "department_post_created",
  DepartmentPostCommentCreated: "department_post_comment_created",
  DepartmentsCreated: "departments_created",
  JobExpiresSoon: "job_expires_soon",
  JobPublished: "job_published",
  JobsPublished: "jobs_published",
  MembershipApplicationApproved: "membership_application_approved",
  MembershipApplicationApprovedAwaitingCompletion: "membership_application_approved_awaiting_completion",
  MembershipApplicationNeedsMoreInfo: "membership_application_needs_more_info",
  MembershipApplicationRejected: "membership_application_rejected",
  MembershipInvitationCreated: "membership_invitation_created",
  MembershipAvailable: "membership_available",
  MembershipsAvailable: "memberships_available",
  SystemMaintenance: "system_maintenance",
  SystemMessage: "system_message",
  TicketReceived: "ticket_received",
  TicketRefunded: "ticket_refunded",
  TicketsAvailable: "tickets_available",
} as const

/**
 * The union of the values above, such as "job_published", not of their keys. It shares its name
 * with the object, so one import brings both the type and the values. A new entry in the object
 * widens this union and also the set by which `notificationEventMapper` recognises events, so the
 * mapper then passes the event on under its own name.
 */
export type NotificationEventDto = (typeof NotificationEventDto)[keyof typeof NotificationEventDto]

/** The events by which the app's models go: one that the app doesn't know yet is a "fallback". */
export const NotificationEventName = { ...NotificationEventDto, Fallback: "fallback" } as const

/**
 * Adds "fallback" to the server's events. It stays out of `NotificationEventDto` because that
 * object decides what counts as known: a server event that was itself called "fallback" is
 * therefore reported as unknown, like any other stranger.
 */
export type NotificationEventName = (typeof NotificationEventName)[keyof typeof NotificationEventName]
