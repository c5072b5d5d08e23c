/*
 * Holds one ready-made content for each notification event, built by small helpers where several
 * events share a shape and written out where they don't. The Record type makes the compiler demand
 * an entry for every event. The order of the entries matters as well: createNotifications derives
 * age and read state from it, with the first entry as the newest, and newNotification falls back
 * on the system message for events it doesn't find. The dates of the maintenance entry are worked
 * out once, when the module loads, and stay the same until it is loaded again.
 */
import type { NotificationEventDto } from "../../app/services/api/notification/NotificationEventDto"
import type { Image } from "../pictures/image"
import { image } from "../pictures/image"

/**
 * The part of a notification that depends on the event. Who gets it, when it was made and whether
 * it is read are added in newNotification, which copies these fields but not the metadata object
 * inside, so notifications of one kind can share it with the sample.
 */
export type NotificationContent = {
  /**
   * Values are strings or lists of strings, nothing else. Dates therefore go in as ISO text, as in
   * the maintenance entry, and keys of several things go in as a list under one name.
   */
  metadata: Record<string, string | string[]>
  /**
   * A complete sentence or phrase that can be read without the metadata. Where it holds a count,
   * as in "3 new events", the number is typed by hand and has to follow the length of the key
   * list.
   */
  fallbackMessage: string
  /**
   * Written without a leading slash: a segment first, then the keys, as in "job/turbine-summer".
   * Posts need two keys, the owner's before the post's. Entries that concern nothing in particular
   * point to "notifications".
   */
  fallbackPath: string
  /**
   * Null when there is no single thing to picture, as for lists and system messages, but a single
   * thing may lack one too, as "department_created" does.
   */
  image: Image | null
}

/**
 * Takes the activity's key, so each entry about the same activity asks for the same picture.
 */
const cover = (activityKey: string) => image("landscape", activityKey)
/**
 * Callers pass a display name here, not a key: a job entry gives the name of the company behind
 * it. Pass the same spelling everywhere, since the text is all that image gets to go by.
 */
const logo = (key: string) => image("logo", key)

/**
 * For events that lead to the activity itself. With "boat-race" the path becomes
 * "activityDetail/boat-race", and the same key also goes into the metadata and picks the cover.
 * Posts and comments are written out instead, because their paths lead to a post.
 */
const activity = (
  activityKey: string,
  activityTitle: string,
  fallbackMessage: string,
): NotificationContent => ({
  metadata: { activityKey, activityTitle },
  fallbackMessage,
  fallbackPath: `activityDetail/${activityKey}`,
  image: cover(activityKey),
})

/**
 * The department's name only picks the logo and does not reach the metadata by itself, which is
 * why the invitation passes it a second time in more. The rejection uses more for its reason.
 * Since more is spread last, it would also replace the type's key or name if it held them, while
 * the path would keep the key from the first argument.
 */
const membership = (
  membershipTypeKey: string,
  membershipTypeName: string,
  departmentName: string,
  fallbackMessage: string,
  more: Record<string, string> = {},
): NotificationContent => ({
  metadata: { membershipTypeKey, membershipTypeName, ...more },
  fallbackMessage,
  fallbackPath: `membership/${membershipTypeKey}`,
  image: logo(departmentName),
})

/**
 * For events about more than one thing. The keys appear twice: as a real list in the metadata,
 * under the given name, and as JSON text in the path. With the segment "jobs" and two keys the
 * path is jobs/["game-programmer","bank-advisor"], brackets and quotes included, so whoever reads
 * it has to parse the last part as JSON. The order of the keys is kept in both places.
 */
const several = (
  name: string,
  segment: string,
  keys: string[],
  fallbackMessage: string,
): NotificationContent => ({
  metadata: { [name]: keys },
  fallbackMessage,
  fallbackPath: `${segment}/${JSON.stringify(keys)}`,
  image: null,
})

/** One of each kind, about things that the sample data have. */
export const notificationSamples: Record<NotificationEventDto, NotificationContent> = {
  activity_post_comment_created: {
    metadata: {
      activityKey: "club-night",
      authorKey: "user-otto",
      authorName: "Otto Bergström",
      authorType: "user",
      message: "I know who it is, and I'm not allowed to say.\n\nThis is the hardest week of my life.",
      postKey: "club-night-line-up",
    },
    fallbackMessage: "Otto Bergström replied",
    fallbackPath: "activityPost/club-night/club-night-line-up",
    image: image("portrait", "user-otto"),
  },
  ticket_received: activity("club-night", "Klubbkväll på Kajplats", "You have a new ticket"),
  activity_starting_soon: activity("hackathon", "24-hour hackathon", "The hackathon begins soon"),
  department_post_created: {
    metadata: {
      departmentKey: "datasektionen-fyris",
      departmentName: "Datasektionen",
      message:
        "Exam weeks! The study hall stays open until midnight from Monday, and there will be soup at eight.",
      postKey: "data-study-hall",
    },
    fallbackMessage: "Datasektionen published a new post",
    fallbackPath: "departmentPost/datasektionen-fyris/data-study-hall",
    image: logo("Datasektionen"),
  },
  company_post_created: {
    metadata: {
      companyKey: "nordljus-energi",
      companyName: "Nordljus Energi",
      message: "Last week thirty students climbed one of our wind turbines.",
      postKey: "nordljus-visit",
    },
    fallbackMessage: "Nordljus Energi published a new post",
    fallbackPath: "companyPost/nordljus-energi/nordljus-visit",
    image: logo("Nordljus Energi"),
  },
  job_published: {
    metadata: { jobKey: "turbine-summer", jobTitle: "Summer on the turbines" },
    fallbackMessage: "A new job is available",
    fallbackPath: "job/turbine-summer",
    image: logo("Nordljus Energi"),
  },
  membership_invitation_created: membership(
    "formula-team",
    "Formula Fyris team",
    "Formula Fyris",
    "You are invited",
    {
      departmentName: "Formula Fyris",
    },
  ),
  tickets_available: activity("spex-premiere", "Premiere: Pirates of Fyris", "There are tickets again"),
  system_message: {
    metadata: {
      message: "Thank you for your votes! The new name of the study hall's coffee machine is Greta.",
    },
    fallbackMessage: "Thank you for your votes! The new name of the study hall's coffee machine is Greta.",
    fallbackPath: "notifications",
    image: null,
  },
  activities_created: several(
    "activityKeys",
    "activities",
    ["quiz-night", "choir-concert", "robot-evening"],
    "3 new events",
  ),
  activity_post_created: {
    metadata: {
      activityKey: "hackathon",
      activityTitle: "24-hour hackathon",
      message: "We look forward to seeing what you build.",
      postKey: "hackathon-prizes",
    },
    fallbackMessage: "A new post about the hackathon",
    fallbackPath: "activityPost/hackathon/hackathon-prizes",
    image: cover("hackathon"),
  },
  jobs_published: several("jobKeys", "jobs", ["game-programmer", "bank-advisor"], "2 new jobs"),
  companies_matched: several(
    "companyKeys",
    "companies",
    ["pixelverket", "havsro-medtech"],
    "2 companies match your profile",
  ),
  membership_application_rejected: membership(
    "choir-singer",
    "Singer in the choir",
    "Fyris Akademiska Kör",
    "Your application has been rejected",
    { rejectReason: "All the altos' chairs are taken. Please try again next term!" },
  ),
  membership_application_needs_more_info: membership(
    "robot-builder",
    "Robot builder",
    "Fyris Robotik",
    "Your application needs updating",
  ),
  membership_application_approved_awaiting_completion: membership(
    "robot-builder",
    "Robot builder",
    "Fyris Robotik",
    "Your application has been approved",
  ),
  membership_application_approved: membership(
    "quay-crew",
    "Crew at Kajplats",
    "Klubb Kajplats",
    "Welcome to the crew",
  ),
  system_maintenance: {
    metadata: {
      startDate: new Date(Date.now() + 3 * 24 * 3600_000).toISOString(),
      endDate: new Date(Date.now() + (3 * 24 + 2) * 3600_000).toISOString(),
    },
    fallbackMessage: "Kivo rests for two hours, and comes back with new tyres.",
    fallbackPath: "notifications",
    image: null,
  },
  activity_created: activity("quiz-night", "The great union quiz", "A new event"),
  activity_cancelled: activity("mountain-trip", "A weekend in the mountains", "An event has been cancelled"),
  activity_question_answered: activity("club-night", "Klubbkväll på Kajplats", "Your question has an answer"),
  activity_start_date_changed: activity("boat-race", "The home-made boat race", "An event has moved"),
  ticket_refunded: activity("hackathon", "24-hour hackathon", "Your ticket has been refunded"),
  company_created: {
    metadata: { companyKey: "fjord-robotics", companyName: "Fjord Robotics" },
    fallbackMessage: "Fjord Robotics joined Kivo",
    fallbackPath: "company/fjord-robotics",
    image: logo("Fjord Robotics"),
  },
  company_matched: {
    metadata: { companyKey: "pixelverket", companyName: "Pixelverket" },
    fallbackMessage: "Pixelverket matches your profile",
    fallbackPath: "company/pixelverket",
    image: logo("Pixelverket"),
  },
  companies_created: several("companyKeys", "companies", ["humlan-media", "sisu-saimaa"], "2 new companies"),
  company_post_comment_created: {
    metadata: {
      companyKey: "nordljus-energi",
      authorKey: "nordljus-energi",
      authorName: "Nordljus Energi",
      authorType: "company",
      message: "There is still a sandwich up there.",
      postKey: "nordljus-visit",
    },
    fallbackMessage: "Nordljus Energi replied",
    fallbackPath: "companyPost/nordljus-energi/nordljus-visit/latestComment",
    image: logo("Nordljus Energi"),
  },
  department_created: {
    metadata: { departmentKey: "formula-fyris", departmentName: "Formula Fyris" },
    fallbackMessage: "Formula Fyris joined Kivo",
    fallbackPath: "department/formula-fyris",
    image: null,
  },
  department_post_comment_created: {
    metadata: {
      departmentKey: "datasektionen-fyris",
      authorKey: "datasektionen-fyris",
      authorName: "Datasektionen",
      authorType: "department",
      message: "Always. The other one is the exception.",
      postKey: "data-study-hall",
    },
    fallbackMessage: "Datasektionen replied",
    fallbackPath: "departmentPost/datasektionen-fyris/data-study-hall",
    image: logo("Datasektionen"),
  },
  departments_created: several(
    "departmentKeys",
    "departments",
    ["formula-fyris", "klubb-kajplats"],
    "2 new departments",
  ),
  job_expires_soon: {
    metadata: { jobKey: "game-programmer", jobTitle: "Junior game programmer" },
    fallbackMessage: "Last day to apply",
    fallbackPath: "job/game-programmer",
    image: logo("Pixelverket"),
  },
  membership_available: {
    metadata: { membershipTypeKey: "spex-friends", membershipName: "Friends of the spex" },
    fallbackMessage: "A new membership is available",
    fallbackPath: "membership/spex-friends",
    image: logo("Fyrisspexet"),
  },
  memberships_available: several(
    "membershipTypeKeys",
    "memberships",
    ["formula-team", "robot-builder"],
    "2 new memberships",
  ),
}
