/*
 * Turns the data of a tapped push message into a relative link path. The event type picks a
 * pattern from the table, and the message's own fields fill its placeholders. An event without a
 * pattern falls back on the path the server sent, or else on the notification's own page. The
 * result has to match a path in the linking configuration, so the two must change together.
 */
import { getStateFromPath } from "@react-navigation/native"
import type { NotificationEventDto } from "@/services/api/notification/NotificationEventDto"
import { authenticatedLinkingConfig } from "../linkingConfig"
import type { NotificationData } from "./NotificationData"

/**
 * Patterns shared by several events. Each placeholder must be spelled like the field of the
 * message's data that fills it.
 */
const ACTIVITY = "activityDetail/:activityKey"
const MEMBERSHIP_APPLICATION = "membershipApplication/:membershipTypeKey"
const NOTIFICATION = "notification/:notificationKey"

/** The others follow the link that the server sends along. */
type EventWithPath = Exclude<NotificationEventDto, "company_post_comment_created">

/** Where a tapped push message leads, by its event. The names after ":" are fields of its data. */
const pathsByEvent: Record<EventWithPath, string> = {
  activities_created: "activities/:activityKeys",
  activity_cancelled: ACTIVITY,
  activity_created: ACTIVITY,
  activity_question_answered: ACTIVITY,
  activity_start_date_changed: ACTIVITY,
  activity_starting_soon: ACTIVITY,
  tickets_available: ACTIVITY,
  activity_post_created: "activityPost/:activityKey/:postKey",
  activity_post_comment_created: "activityPost/:activityKey/:postKey/latestComment",
  companies_created: "companies/:companyKeys",
  companies_matched: "companies/:companyKeys",
  company_created: "company/:companyKey",
  company_matched: "company/:companyKey",
  company_post_created: "companyPost/:companyKey/:postKey",
  department_created: "department/:departmentKey",
  department_post_created: "departmentPost/:departmentKey/:postKey",
  department_post_comment_created: "departmentPost/:departmentKey/:postKey/latestComment",
  departments_created: "departments/:departmentKeys",
  job_expires_soon: "job/:jobKey",
  job_published: "job/:jobKey",
  jobs_published: "jobs/:jobKeys",
  membership_application_approved: "membership/:membershipTypeKey",
  membership_available: "membership/:membershipTypeKey",
  membership_application_approved_awaiting_completion: MEMBERSHIP_APPLICATION,
  membership_application_needs_more_info: MEMBERSHIP_APPLICATION,
  membership_application_rejected: MEMBERSHIP_APPLICATION,
  membership_invitation_created: MEMBERSHIP_APPLICATION,
  memberships_available: "memberships",
  system_maintenance: NOTIFICATION,
  system_message: NOTIFICATION,
  ticket_received: "ticket/:activityKey",
  ticket_refunded: "ticket/:activityKey",
}

export const getPushPath = (data: NotificationData) => {
  // The event type is text from outside. On a plain object, "constructor" would find an inherited
  // function, whereas a Map gives undefined for it.
  const pattern = new Map(Object.entries(pathsByEvent)).get(data.eventType)
  // With `jobKeys` holding `["j"]`, "jobs/:jobKeys" becomes `jobs/["j"]`. A field that is missing
  // leaves its place empty. The replacement is a function, so a "$" in a value has no special
  // meaning.
  if (pattern) return pattern.replace(/:(\w+)/g, (_, field: string) => data[field] ?? "")

  console.error(`Unexpected event type of a push message: ${data.eventType}`)
  // The server may send a path that this app doesn't have, so it is parsed first. "nowhere"
  // matches no route and gives way to "notification/n".
  return getStateFromPath(data.fallbackPath, authenticatedLinkingConfig)
    ? data.fallbackPath
    : `notification/${data.notificationKey}`
}
