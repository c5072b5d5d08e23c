/*
 * Builds the union of event shapes that a notification may carry. Each shape pairs one or more
 * names with the metadata they need, and the shapes are grouped by subject before they are joined.
 * No name occurs in two shapes, so a name leads to one shape at most, and checking it narrows the
 * metadata in TypeScript. A known name whose metadata don't fit matches no shape, and the snapshot
 * is refused.
 */
import { type Instance, type ModelProperties, types } from "mobx-state-tree"

import type { NotificationEventName } from "@/services/api/notification/NotificationEventDto"

import { ActorTypeModel } from "../post/ActorModel"

const text = types.string
/**
 * In a model a missing array becomes an empty one, whereas a missing text is refused. So
 * jobs_published with empty metadata fits and gets an empty jobKeys, but job_published with only a
 * jobKey fits nothing.
 */
const keys = types.array(types.string)

/**
 * Generic over both arguments so that the literal names and the fields survive in the type. With
 * plain strings, the name could no longer tell the shapes apart.
 */
const event = <Name extends NotificationEventName, Metadata extends ModelProperties>(
  names: Name[],
  metadata: Metadata,
) => types.model({ name: types.enumeration(names), metadata: types.model(metadata) })

const post = { post: text, postKey: text }
const comment = {
  authorKey: text,
  authorName: text,
  authorType: ActorTypeModel,
  message: text,
  postKey: text,
}
const membership = { membershipTypeKey: text, membershipName: text }

const activityEvents = types.union(
  event(["activities_created"], { activityKeys: keys }),
  event(
    [
      "activity_cancelled",
      "activity_created",
      "activity_question_answered",
      "activity_start_date_changed",
      "activity_starting_soon",
      "tickets_available",
      "ticket_received",
      "ticket_refunded",
    ],
    { activityKey: text, activityTitle: text },
  ),
  event(["activity_post_created"], { ...post, activityKey: text, activityTitle: text }),
  event(["activity_post_comment_created"], { ...comment, activityKey: text }),
)

const companyEvents = types.union(
  event(["companies_created", "companies_matched"], { companyKeys: keys }),
  event(["company_created", "company_matched"], { companyKey: text, companyName: text }),
  event(["company_post_created"], { ...post, companyKey: text, companyName: text }),
  event(["company_post_comment_created"], { ...comment, companyKey: text }),
)

const departmentEvents = types.union(
  event(["departments_created"], { departmentKeys: keys }),
  event(["department_created"], { departmentKey: text, departmentName: text }),
  event(["department_post_created"], { ...post, departmentKey: text, departmentName: text }),
  event(["department_post_comment_created"], { ...comment, departmentKey: text }),
)

const jobEvents = types.union(
  event(["job_expires_soon", "job_published"], { jobKey: text, jobTitle: text }),
  event(["jobs_published"], { jobKeys: keys }),
)

const membershipEvents = types.union(
  event(
    [
      "membership_application_approved",
      "membership_application_approved_awaiting_completion",
      "membership_application_needs_more_info",
      "membership_available",
    ],
    membership,
  ),
  event(["membership_application_rejected"], { ...membership, rejectReason: text }),
  event(["membership_invitation_created"], { ...membership, departmentName: text }),
  event(["memberships_available"], { membershipTypeKeys: keys }),
)

/**
 * types.Date takes a Date or milliseconds, so a date that arrives as text has to be converted
 * before it gets here. The fallback requires no fields, and a model ignores those it doesn't
 * declare.
 */
const systemEvents = types.union(
  event(["system_maintenance"], { startDate: types.Date, endDate: types.Date }),
  event(["system_message"], { message: text }),
  event(["fallback"], {}),
)

/** What a notification is about. The event's name tells which metadata there are. */
export const NotificationEventModel = types.union(
  activityEvents,
  companyEvents,
  departmentEvents,
  jobEvents,
  membershipEvents,
  systemEvents,
)

export type NotificationEvent = Instance<typeof NotificationEventModel>
