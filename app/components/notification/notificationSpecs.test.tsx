/*
 * Checks for the backend's notification samples what the app says, where a press leads and which
 * screen a tapped push message opens. Before the tests, the samples pass once through a fake API
 * into a real root store, and the tests read the resulting `notifications` by event type.
 * Navigation targets are nested objects, so `outline` flattens them into short strings that can be
 * compared with the `outcomes` table. That table is a Record over the event types, so
 * type-checking fails when a type in the DTO has no row. The push tests start from the same
 * samples, but go through the backend's push data and the app's links, and must end at the screen
 * that the in-app notification gives.
 */
import { findFocusedRoute, getStateFromPath } from "@react-navigation/native"
import { render } from "@testing-library/react-native"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import type { Notification } from "@/models/ModelsIndex"
import { initialState } from "@/models/root-store/initialState"
import type { RootStore } from "@/models/root-store/RootStore"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import type { NotificationEventDto } from "@/services/api/notification/NotificationEventDto"
import { authenticatedLinkingConfig } from "@/utils/navigation/linkingConfig"
import { getPushPath } from "@/utils/navigation/links/getPushPath"
import { mainNavigatorPathBuilder } from "@/utils/navigation/mainNavigatorPathBuilder"
import { notificationStackPathBuilder } from "@/utils/navigation/notificationStackPathBuilder"
import type { NavigationTarget } from "@/utils/navigation/NotificationPathBuilder"
import { notificationSamples } from "../../../backend/data/notificationSamples"
import { toPushData } from "../../../backend/routes/push-provider"
import { getNotificationSpecs } from "./getNotificationSpecs"
import { NotificationText } from "./NotificationText"

/**
 * One level of a nested navigation target. The outermost level has a `name`; the levels inside its
 * `params` have a `screen` instead, which is why both are optional and read as `name ?? screen`.
 */
type Target = { name?: string; screen?: string; initial?: boolean; params?: object }

/** "tab > screen key", with a "+" before a screen that gets its stack's first one beneath it. */
const outline = ({ name, screen, initial, params = {} }: Target): string => {
  // Only an explicit `initial: false` earns the "+". With `initial` left out, React Navigation
  // treats the screen as the stack's first one and puts nothing beneath it.
  const route = `${initial === false ? "+" : ""}${name ?? screen}`
  // Params that hold a `screen` are a further level, not values to print. So bottomTabs, with
  // homeStack in its params, with activityDetail and `initial: false` in those, and "hackathon" as
  // the last param, becomes "bottomTabs > homeStack > +activityDetail hackathon".
  if ("screen" in params) return `${route} > ${outline(params as Target)}`
  // The innermost params are printed by value, in the order in which the path builder wrote them,
  // so reordering them there changes the outline. An array becomes a comma-separated word such as
  // "game-programmer,bank-advisor". A URL is cut after its last slash, which leaves
  // "thumbnail512.svg" whatever the host. Null, undefined and empty values drop out, while `false`
  // and 0 stay as text.
  return [route, ...Object.values(params).map((value) => String(value ?? "").replace(/^http.*\//, ""))]
    .filter(Boolean)
    .join(" ")
}
/**
 * No target means that the notification has nothing else to open and shows its own screen, written
 * "itself" in the table.
 */
const outlineOf = (target: NavigationTarget | undefined) => (target ? outline(target as Target) : "itself")

/**
 * Collects the text of a rendered tree, which can be a string, a node, an array of either, or
 * null. The pieces are joined without a separator, so a name in an element of its own must bring
 * its surrounding spaces with it for the sentence to match.
 */
const textOf = (node: unknown): string => {
  if (typeof node === "string") return node
  if (Array.isArray(node)) return node.map(textOf).join("")
  // A node without children, or null, continues as an empty array, which ends the recursion with
  // an empty string.
  return textOf((node as { children?: unknown } | null)?.children ?? [])
}

/**
 * Filled once by beforeAll and shared by all the tests, keyed by event type. The tests only read
 * it through getNotificationSpecs and NotificationText, and a change made to one notification
 * would be seen by the tests after it.
 */
let notifications: Record<string, Notification>
beforeAll(async () => {
  // moon_landed stands for an event type that the app doesn't know. It borrows the content of
  // system_message, so its row expects the same sentence and no target.
  const dtos = Object.entries({ ...notificationSamples, moon_landed: notificationSamples.system_message })
  // The event type doubles as the notification's key, which is what lets the map below be looked
  // up by type. These fields come after `...content`, so they win over fields of the same name in
  // a sample.
  const { environment } = fakeEnvironment({
    "get /v4/notifications": () => ({
      data: dtos.map(([eventType, content]) => ({
        ...content,
        eventType,
        notificationKey: eventType,
        createdAt: "2026-03-01T12:00:00Z",
        isRead: false,
      })),
    }),
  })
  const { notificationStore }: RootStore = RootStoreModel.create(initialState, environment)
  await notificationStore.getNotifications()
  // Must wait for getNotifications above, as the list is filled by its answer. The comparison of
  // keys below then catches a sample that was lost on the way, which would otherwise appear later
  // as an undefined notification.
  notifications = Object.fromEntries(notificationStore.notificationList.map((one) => [one.key, one]))
  // The store drops what its model doesn't take.
  expect(Object.keys(notifications).sort()).toEqual(dtos.map(([eventType]) => eventType).sort())
})

type Outcome = [text: string, path: string, pathWithinNotifications: string]

/** The maintenance, which tells its time, is apart. A kind that the app doesn't know says what the server does. */
const outcomes: Record<Exclude<NotificationEventDto, "system_maintenance"> | "moon_landed", Outcome> = {
  activity_post_comment_created: [
    "Otto Bergström replied: I know who it is, and I'm not allowed to say. This is the hardest week of my life.",
    "bottomTabs > homeStack > +activityPost club-night-line-up club-night latestComment",
    "activityPost club-night-line-up club-night latestComment",
  ],
  ticket_received: [
    "You've received a ticket for: Klubbkväll på Kajplats.",
    "bottomTabs > homeStack > +ticketStack > ticketScreen club-night",
    "ticketStack > ticketScreen club-night",
  ],
  activity_starting_soon: [
    "24-hour hackathon is about to start.",
    "bottomTabs > homeStack > +activityDetail hackathon",
    "activityDetail hackathon",
  ],
  department_post_created: [
    "Datasektionen published a new post: Exam weeks! The study hall stays open until midnight from Monday, and there will be soup at eight.",
    "bottomTabs > homeStack > +departmentPost data-study-hall datasektionen-fyris",
    "departmentPost data-study-hall datasektionen-fyris",
  ],
  company_post_created: [
    "Nordljus Energi published a new post: Last week thirty students climbed one of our wind turbines.",
    "bottomTabs > careerStack > +companyPost nordljus-visit nordljus-energi",
    "companyPost nordljus-visit nordljus-energi",
  ],
  job_published: [
    "A new job is available: Summer on the turbines.",
    "bottomTabs > careerStack > +jobScreen turbine-summer",
    "jobScreen turbine-summer",
  ],
  membership_invitation_created: [
    "Formula Fyris invited you to Formula Fyris team.",
    "membershipCheckoutStack formula-team",
    "membershipCheckoutStack formula-team",
  ],
  tickets_available: [
    "Tickets available for: Premiere: Pirates of Fyris.",
    "bottomTabs > homeStack > +activityDetail spex-premiere",
    "activityDetail spex-premiere",
  ],
  system_message: [
    "Thank you for your votes! The new name of the study hall's coffee machine is Greta.",
    "itself",
    "itself",
  ],
  activities_created: [
    "3 new events have been created.",
    "bottomTabs > calendarStack > calendar",
    "bottomTabs > calendarStack > calendar",
  ],
  activity_post_created: [
    "A new post has been published for 24-hour hackathon: We look forward to seeing what you build.",
    "bottomTabs > homeStack > +activityPost hackathon-prizes hackathon",
    "activityPost hackathon-prizes hackathon",
  ],
  jobs_published: [
    "2 new jobs are available.",
    "bottomTabs > careerStack > +jobs game-programmer,bank-advisor psh_not",
    "jobs game-programmer,bank-advisor jobs_noti",
  ],
  companies_matched: [
    "2 new companies match your profile.",
    "bottomTabs > careerStack > +companies pixelverket,havsro-medtech",
    "companies pixelverket,havsro-medtech",
  ],
  membership_application_rejected: [
    "Your application to Singer in the choir has been rejected.",
    "bottomTabs > membershipStack > +membershipApplicationRejected thumbnail512.svg choir-singer Singer in the choir All the altos' chairs are taken. Please try again next term!",
    "membershipApplicationRejected thumbnail512.svg choir-singer Singer in the choir All the altos' chairs are taken. Please try again next term!",
  ],
  membership_application_needs_more_info: [
    "Your application to Robot builder needs updating.",
    "membershipCheckoutStack robot-builder",
    "membershipCheckoutStack robot-builder",
  ],
  membership_application_approved_awaiting_completion: [
    "Your application to Robot builder has been approved and is awaiting payment.",
    "membershipCheckoutStack robot-builder",
    "membershipCheckoutStack robot-builder",
  ],
  membership_application_approved: [
    "Your application to Crew at Kajplats has been approved.",
    "bottomTabs > membershipStack > +membershipDetail quay-crew",
    "membershipDetail quay-crew",
  ],
  activity_created: [
    "A new event has been created: The great union quiz.",
    "bottomTabs > homeStack > +activityDetail quiz-night",
    "activityDetail quiz-night",
  ],
  activity_cancelled: [
    "A weekend in the mountains has been cancelled.",
    "bottomTabs > homeStack > +activityDetail mountain-trip",
    "activityDetail mountain-trip",
  ],
  activity_question_answered: [
    "Your question has been answered for Klubbkväll på Kajplats.",
    "bottomTabs > homeStack > +activityDetail club-night",
    "activityDetail club-night",
  ],
  activity_start_date_changed: [
    "The start date has been updated for The home-made boat race.",
    "bottomTabs > homeStack > +activityDetail boat-race",
    "activityDetail boat-race",
  ],
  ticket_refunded: [
    "Your ticket has been refunded for: 24-hour hackathon.",
    "bottomTabs > homeStack > +ticketStack > ticketScreen hackathon",
    "ticketStack > ticketScreen hackathon",
  ],
  company_created: [
    "Fjord Robotics joined Kivo.",
    "bottomTabs > careerStack > +companyProfile fjord-robotics",
    "companyProfile fjord-robotics",
  ],
  company_matched: [
    "A company matches your profile: Pixelverket.",
    "bottomTabs > careerStack > +companyProfile pixelverket",
    "companyProfile pixelverket",
  ],
  companies_created: [
    "2 new companies have joined Kivo Career.",
    "bottomTabs > careerStack > +companies humlan-media,sisu-saimaa",
    "companies humlan-media,sisu-saimaa",
  ],
  company_post_comment_created: [
    "Nordljus Energi replied: There is still a sandwich up there.",
    "bottomTabs > careerStack > +companyPost nordljus-visit nordljus-energi latestComment",
    "companyPost nordljus-visit nordljus-energi latestComment",
  ],
  department_created: [
    "Formula Fyris joined Kivo.",
    "bottomTabs > homeStack > +departmentDetail formula-fyris",
    "departmentDetail formula-fyris",
  ],
  department_post_comment_created: [
    "Datasektionen replied: Always. The other one is the exception.",
    "bottomTabs > homeStack > +departmentPost data-study-hall datasektionen-fyris latestComment",
    "departmentPost data-study-hall datasektionen-fyris latestComment",
  ],
  departments_created: [
    "2 new departments have joined Kivo.",
    "bottomTabs > homeStack > +departments formula-fyris,klubb-kajplats",
    "departments formula-fyris,klubb-kajplats",
  ],
  job_expires_soon: [
    "Last day to apply for Junior game programmer.",
    "bottomTabs > careerStack > +jobScreen game-programmer",
    "jobScreen game-programmer",
  ],
  membership_available: [
    "A new membership is available: Friends of the spex.",
    "bottomTabs > membershipStack > +membershipDetail spex-friends",
    "membershipDetail spex-friends",
  ],
  memberships_available: [
    "2 new memberships are available.",
    "bottomTabs > membershipStack > +memberships formula-team,robot-builder",
    "memberships formula-team,robot-builder",
  ],
  moon_landed: [
    "Thank you for your votes! The new name of the study hall's coffee machine is Greta.",
    "itself",
    "itself",
  ],
}

// Each row is spread into four arguments: the event type, the sentence, the target in the main
// navigator and the target within the notifications. The title uses the first three.
test.each(Object.entries(outcomes).map(([eventType, outcome]) => [eventType, ...outcome] as const))(
  '%s says "%s" and leads to %s',
  (eventType, text, main, stack) => {
    const notification = notifications[eventType]!
    // `true` stands for a student who has the career tab, so jobs and companies are expected under
    // careerStack here. The case without the tab has a test of its own further down.
    const { names, message, path } = getNotificationSpecs(notification, mainNavigatorPathBuilder(true))
    const { toJSON } = render(<NotificationText {...{ notification, names, message }} />, {
      wrapper: ThemeWrapper,
    })

    expect(textOf(toJSON())).toBe(text)
    expect(outlineOf(path)).toBe(main)
    // The same notification, opened from within the notification stack, normally drops the tabs:
    // "bottomTabs > homeStack > +activityDetail hackathon" becomes "activityDetail hackathon".
    // activities_created is the exception and leads to the calendar tab from both places.
    expect(outlineOf(getNotificationSpecs(notification, notificationStackPathBuilder).path)).toBe(stack)
  },
)

// Kept out of the table because its names are formatted times. They are matched by shape, so the
// test doesn't depend on the exact time that comes out.
test("the maintenance tells its time", () => {
  const { names, path } = getNotificationSpecs(
    notifications.system_maintenance!,
    mainNavigatorPathBuilder(true),
  )
  // The start has to look like "1 March, 12:00": a day, one word, a comma, then two digits on each
  // side of the colon. The end only has to be a string, so it may be formatted in another way.
  expect(names).toEqual({
    startDate: expect.stringMatching(/^\d+ \w+, \d\d:\d\d$/),
    endDate: expect.any(String),
  })
  expect(path).toBeUndefined()
})

// The first two belong to careerStack when the tab exists, as the table shows, and have to move to
// homeStack without it.
test.each(["company_created", "jobs_published", "departments_created"])(
  "%s opens in the home tab where the student lacks its own",
  (eventType) => {
    // Departments live in the home tab anyway, so departments_created is run with the career tab
    // present and must still give the home tab.
    const lacksTab = eventType !== "departments_created"
    const { path } = getNotificationSpecs(notifications[eventType]!, mainNavigatorPathBuilder(!lacksTab))
    // The pattern includes the "+", so the home tab's first screen has to lie beneath the opened
    // one, which gives the student somewhere to go back to.
    expect(outlineOf(path)).toMatch(/^bottomTabs > homeStack > \+/)
  },
)

/** Links don't carry everything that a notification in the app does. */
const pushTargets: Record<string, string> = {
  activities_created: "calendar",
  membership_application_rejected: "membershipCheckoutStack",
  memberships_available: "membershipTypes",
  system_maintenance: "notificationDetail",
  system_message: "notificationDetail",
}

/**
 * Walks down to the innermost level as `outline` does, but keeps its params as an object. This
 * gives the counterpart of findFocusedRoute, which finds the deepest focused route of a navigation
 * state. An empty target gives an undefined name and empty params.
 */
const screenOf = ({ name, screen, params = {} }: Target): { name?: string; params: object } =>
  "screen" in params ? screenOf(params as Target) : { name: name ?? screen, params }

test.each(Object.entries(notificationSamples))(
  "a tapped push message of %s opens the screen that the notification does",
  (eventType, sample) => {
    jest.spyOn(console, "error").mockImplementation()
    // The path goes the whole way of a real push: the backend's own toPushData builds the data,
    // getPushPath turns it into a path, and the app's linking config parses that into a navigation
    // state. A renamed screen or param on either side of this chain shows up here.
    const path = getPushPath(toPushData({ ...sample, eventType, notificationKey: eventType }))
    const opened = findFocusedRoute(getStateFromPath(path, authenticatedLinkingConfig)!)

    const target = getNotificationSpecs(notifications[eventType]!, mainNavigatorPathBuilder(true)).path
    // system_message and system_maintenance have no target, so `target` becomes an empty object
    // and the expected name comes from pushTargets instead.
    const expected = screenOf((target ?? {}) as Target)
    // pushTargets wins where the link is known to open another screen than the press does. An
    // entry there also switches off the check of the params below.
    expect(opened?.name).toBe(pushTargets[eventType] ?? expected.name)
    if (!pushTargets[eventType]) {
      // The comparison goes one way: what the link carried must be in the notification's params,
      // which may hold more. The trip through JSON removes keys whose value is undefined, since
      // toMatchObject would demand that those keys exist. A route without any params fails here,
      // as JSON.parse can't read undefined.
      expect(expected.params).toMatchObject(JSON.parse(JSON.stringify(opened?.params)))
    }
  },
)
