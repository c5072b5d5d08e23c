/*
 * Turns a notification's event into the names for its text, the message to quote, the picture to
 * show and the place to open. One switch over the event's name does the work, and each case reads
 * only the metadata that its kind of event has. Paths come from the builder passed in, so nothing
 * here navigates. NotificationText uses the names and message, and NotificationPicture draws the
 * picture.
 */
import dayjs from "dayjs"
import type { AvatarFallback } from "@/components/avatar/AvatarFallback"
import type { TxKeyPath, TxOptions } from "@/i18n/I18nIndex"
import type { NotificationEvent } from "@/models/notification/NotificationEventModel"
import type { Notification } from "@/models/notification/NotificationModel"
import { assertUnreachable } from "@/utils/assertUnreachable"
import { getWatermark } from "@/utils/getWatermark"
import type { NavigationTarget, NotificationPathBuilder } from "@/utils/navigation/NotificationPathBuilder"

/**
 * NotificationPicture switches on the type. Only kind and avatar carry more data; the image itself
 * comes from the notification.
 */
export type NotificationPictureSpecs =
  /** Several things of a kind. */
  | { type: "kind"; kind: "activity" | "company" | "department" | "job" | "membership" }
  | { type: "activity" }
  | { type: "avatar"; fallback?: AvatarFallback }
  | { type: "kivo" }

/**
 * Only the picture is required. Leaving out names is what makes NotificationText use the fallback
 * message, even if a translation for the event exists.
 */
export type NotificationSpecs = {
  /** The names to fill in. Without them the server's own words show. */
  names?: TxOptions
  /** What somebody wrote. */
  message?: string
  /**
   * Says which form to draw, not which image, so it can be chosen before any image has loaded.
   */
  picture: NotificationPictureSpecs
  /** Where it leads, if not to the notification itself. */
  path?: NavigationTarget
}

/**
 * Passed as the last argument for comment events, so that their path differs from the one to the
 * post alone.
 */
const LATEST_COMMENT = "latestComment"

/**
 * The parameter's type is taken from the union above, so a kind added there is accepted here at
 * once.
 */
const kind = (name: Extract<NotificationPictureSpecs, { type: "kind" }>["kind"]) =>
  ({ type: "kind", kind: name }) as const

/**
 * The name gives the fallback's text and the key its watermark, so two people with the same name
 * can still get different watermarks.
 */
const avatarOf = (name: string, key: string) =>
  ({ type: "avatar", fallback: { text: name, watermark: getWatermark(key) } }) as const

/**
 * Gives day, short month and time without a year, such as "3 Mar, 09:05", in the device's time
 * zone.
 */
const formatDate = (date: Date) => dayjs(date).format("D MMM, HH:mm")

/** The translation of an event's text, which has the event's name. */
export const getTextKey = (name: NotificationEvent["name"]) =>
  `notifications.type.${name.replaceAll("_", "-")}` as TxKeyPath

/**
 * These two are shared constants because they hold nothing that depends on the event.
 */
const activityPicture = { type: "activity" } as const
const avatar = { type: "avatar" } as const

/** What a notification says and shows, and where it leads. */
export const getNotificationSpecs = (
  { event, image }: Pick<Notification, "event" | "image">,
  paths: NotificationPathBuilder,
): NotificationSpecs => {
  // Switching on the name narrows the metadata's type, so a case can read only fields that its
  // events have.
  switch (event.name) {
    case "activities_created": {
      // The copy is a list of its own, apart from the event's, and serves both the count and the
      // path: three keys give an activityCount of 3.
      const keys = event.metadata.activityKeys.slice()
      return {
        names: { activityCount: keys.length },
        picture: kind("activity"),
        path: paths.activities(keys),
      }
    }
    // These events differ only in their text, which getTextKey derives from the name; picture and
    // path are the same.
    case "activity_cancelled":
    case "activity_created":
    case "activity_question_answered":
    case "activity_start_date_changed":
    case "activity_starting_soon":
    case "tickets_available": {
      const { activityKey, activityTitle } = event.metadata
      return { names: { activityTitle }, picture: activityPicture, path: paths.activity(activityKey) }
    }
    // Leads to the ticket, which is found by the activity's key.
    case "ticket_received":
    case "ticket_refunded": {
      const { activityKey, activityTitle } = event.metadata
      return { names: { activityTitle }, picture: activityPicture, path: paths.ticket(activityKey) }
    }
    // The post's key goes first and its owner's second; both are strings in the path builder's
    // calls, so a swap would be easy to miss.
    case "activity_post_created": {
      const { activityKey, activityTitle, post, postKey } = event.metadata
      const path = paths.activityPost(postKey, activityKey)
      return { names: { activityTitle }, message: post, picture: activityPicture, path }
    }
    // The author is named and pictured, while the activity's key is needed only for the path.
    case "activity_post_comment_created": {
      const { activityKey, authorKey, authorName, message, postKey } = event.metadata
      const path = paths.activityPost(postKey, activityKey, LATEST_COMMENT)
      return { names: { authorName }, message, picture: avatarOf(authorName, authorKey), path }
    }
    // Several companies share one icon and are counted, unlike the single company below, which is
    // named and shows its image.
    case "companies_created":
    case "companies_matched": {
      const keys = event.metadata.companyKeys.slice()
      return { names: { companyCount: keys.length }, picture: kind("company"), path: paths.companies(keys) }
    }
    // The plain avatar brings no fallback, so a missing image leads to NotificationPicture's fixed
    // one.
    case "company_created":
    case "company_matched": {
      const { companyKey, companyName } = event.metadata
      return { names: { companyName }, picture: avatar, path: paths.company(companyKey) }
    }
    // The post's text becomes the message, which NotificationText puts after the translated
    // sentence.
    case "company_post_created": {
      const { companyKey, companyName, post, postKey } = event.metadata
      const path = paths.companyPost(postKey, companyKey)
      return { names: { companyName }, message: post, picture: avatar, path }
    }
    // Here the picture stands for the comment's author and not for the company.
    case "company_post_comment_created": {
      const { companyKey, authorKey, authorName, message, postKey } = event.metadata
      const path = paths.companyPost(postKey, companyKey, LATEST_COMMENT)
      return { names: { authorName }, message, picture: avatarOf(authorName, authorKey), path }
    }
    // Counts the departments and opens them as a list, from the same copied keys.
    case "departments_created": {
      const keys = event.metadata.departmentKeys.slice()
      const path = paths.departments(keys)
      return { names: { departmentCount: keys.length }, picture: kind("department"), path }
    }
    // A department's avatar has its name and key as fallback, so it stays recognisable without an
    // image.
    case "department_created": {
      const { departmentKey, departmentName } = event.metadata
      const picture = avatarOf(departmentName, departmentKey)
      return { names: { departmentName }, picture, path: paths.department(departmentKey) }
    }
    // Uses the same fallback as department_created, so a department looks alike in both.
    case "department_post_created": {
      const { departmentKey, departmentName, post, postKey } = event.metadata
      const path = paths.departmentPost(postKey, departmentKey)
      const picture = avatarOf(departmentName, departmentKey)
      return { names: { departmentName }, message: post, picture, path }
    }
    // The department's name isn't read, since the text and the picture are about the author.
    case "department_post_comment_created": {
      const { departmentKey, authorKey, authorName, message, postKey } = event.metadata
      const path = paths.departmentPost(postKey, departmentKey, LATEST_COMMENT)
      return { names: { authorName }, message, picture: avatarOf(authorName, authorKey), path }
    }
    // Both events open the job itself and differ only in their text.
    case "job_expires_soon":
    case "job_published": {
      const { jobKey, jobTitle } = event.metadata
      return { names: { jobTitle }, picture: avatar, path: paths.job(jobKey) }
    }
    // The list of jobs takes a second argument, which the path to a single job above does without.
    case "jobs_published": {
      const keys = event.metadata.jobKeys.slice()
      return { names: { jobCount: keys.length }, picture: kind("job"), path: paths.jobs(keys, "psh_not") }
    }
    // Both lead to the membership, whereas the events below that ask for something lead to the
    // application.
    case "membership_application_approved":
    case "membership_available": {
      const { membershipTypeKey, membershipName } = event.metadata
      return { names: { membershipName }, picture: avatar, path: paths.membership(membershipTypeKey) }
    }
    // The applicant still has something to do, so the path opens the application.
    case "membership_application_approved_awaiting_completion":
    case "membership_application_needs_more_info": {
      const { membershipTypeKey, membershipName } = event.metadata
      const path = paths.membershipApplication(membershipTypeKey)
      return { names: { membershipName }, picture: avatar, path }
    }
    // The one membership event that fills in two names, the department's and the membership's, so
    // its translation can use both.
    case "membership_invitation_created": {
      const { departmentName, membershipTypeKey, membershipName } = event.metadata
      const path = paths.membershipApplication(membershipTypeKey)
      return { names: { departmentName, membershipName }, picture: avatar, path }
    }
    // The reason isn't passed on as the message, so it doesn't show in the notification's text but
    // travels with the path.
    case "membership_application_rejected": {
      const { membershipTypeKey, membershipName, rejectReason } = event.metadata
      // The target gets all it shows handed over, including the large logo; a notification without
      // an image gives null.
      const path = paths.membershipApplicationRejected({
        membershipLogoUrl: image?.url.lg ?? null,
        membershipTypeKey,
        membershipName,
        rejectReason,
      })
      return { names: { membershipName }, picture: avatar, path }
    }
    // Counts the membership types by their keys and opens them as a list.
    case "memberships_available": {
      const keys = event.metadata.membershipTypeKeys.slice()
      const path = paths.memberships(keys)
      return { names: { membershipCount: keys.length }, picture: kind("membership"), path }
    }
    // Both dates are formatted here because the translation fills in plain texts. Without a path
    // the notification leads to itself.
    case "system_maintenance": {
      const { startDate, endDate } = event.metadata
      const names = { startDate: formatDate(startDate), endDate: formatDate(endDate) }
      return { names, picture: { type: "kivo" } }
    }
    // Has no names, so the server's words show, and no path.
    case "system_message":
      return { picture: { type: "kivo" } }
    // Also relies on the server's words, but shows the notification's image in an avatar instead
    // of the logomark.
    case "fallback":
      return { picture: avatar }
    // With each event name handled above, the event's type is never here, so a new event without a
    // case should fail to compile.
    default:
      return assertUnreachable(event)
  }
}
