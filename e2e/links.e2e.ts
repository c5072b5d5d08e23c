/*
 * Checks that links, tapped push messages and rows of the notification list lead to the right
 * screen, and that pages opened this way stack, scroll and hide as they should. Two tables pair a
 * link or a kind of notification with an address and a text that the screen shows. Links and push
 * messages are checked against both, rows of the list against the text. The notifications come
 * from the backend's sample data and the wording from the app's English translations, so a change
 * in either place reaches these tests.
 */
import { notification } from "../app/i18n/en/notification"
import { notificationSamples } from "../backend/data/notificationSamples"
import { toPushData } from "../backend/routes/push-provider"
import { useApp } from "./support/app"
import { eventually } from "./support/eventually"
import { findOutOfReach } from "./support/findOutOfReach"

const app = useApp()

const ADA = "ada@kivo.test"
const LINK_ROOT = "https://link.kivo.example"

/**
 * Earlier screens can stay in the document beneath the current one and hold the same text. Hidden
 * matches are dropped and the last one is taken, since Playwright refuses to wait for a locator
 * that matches several elements.
 */
const expectText = (text: string | RegExp) =>
  app.page.getByText(text).filter({ visible: true }).last().waitFor()

/** The address tells the screen, the text its record. */
const expectScreen = async (address: string, text: string | RegExp) => {
  // Lists of keys stand encoded in the address: `/activities/%5B%22quiz-night%22%5D` becomes
  // `/activities/["quiz-night"]`, as the tables write it. Comparing the beginning lets an entry
  // such as `notification/` stand for any key after it.
  await app.page.waitForURL(({ pathname }) => decodeURIComponent(pathname).startsWith(`/${address}`))
  await expectText(text)
}

/**
 * The third item is for links whose screen has another address than the link, as
 * `membershipApplication/robot-builder` ends at `membershipApplicationDetail`. Without it the path
 * itself is expected.
 */
const LINKS: [path: string, text: string, address?: string][] = [
  ["activityDetail/club-night", "From 60 kr"],
  ["activityPost/club-night/club-night-line-up", "The line-up is complete"],
  ["activityPost/hackathon-prizes", "We look forward to seeing what you build"],
  ["department/klubb-kajplats", "The student club on the quay"],
  ["departmentPost/formula-fyris/name-the-car", "The new car needs a name"],
  ["ticket/club-night", "Ticket 1 of 2"],
  ['activities/["quiz-night"]', "Open stage"],
  ["home", "published a job"],
  ["memberships", "My memberships"],
  ["membership/choir-singer", "Become a member"],
  ['departments/["formula-fyris"]', "Teknologkåren Fyris"],
  ["companies", "Hot employers right now", "companiesTab"],
  ['companies/["havsro-medtech"]', "Calmer operations"],
  ["companyPost/nordljus-energi/nordljus-visit", "Last week thirty students"],
  ["company/pixelverket", "Our first office was a sauna"],
  ["company/havsro-medtech/fair", "Do you want to connect with Havsro Medtech?"],
  ['jobs/["bank-advisor"]', "Student advisor at weekends"],
  ["job/game-programmer", "We need someone who can make a moose walk"],
  ["offer/angan-coffee", "Buy one cup of filter coffee"],
  ["offers/angan-kaffebar/company", "Which offer are you trying to redeem?"],
  ["membershipApplication/robot-builder", "Under review", "membershipApplicationDetail"],
  ["claimTicket/some-transfer", "EmailTicketTransferKey: some-transfer"],
  ["notifications", "is about to start"],
  ["notification/notification-system-message", "Thank you for your votes!"],
  ["ticketScanner/club-night/sample-door-session", "Start scanning"],
]

test("every kind of link opens its screen in the running app, also on a narrow phone", async () => {
  // The width is set before the app opens, so all the screens are laid out for 320 pixels.
  await app.page.setViewportSize({ width: 320, height: 640 })
  await app.openSignedIn(ADA)
  const { membershipApplicationKey } = await app.control.inviteMember("quay-crew")
  // The key exists only once the invitation has been made, so this link can't stand in the table.
  // `as const` keeps it a pair; as a plain array of strings it wouldn't fit the type of the loop's
  // entries.
  const invite = [`membershipInvite/${membershipApplicationKey}`, "View invite"] as const

  for (const [path, text, address = path] of [...LINKS, invite]) {
    // `encodeURI` escapes the quotes and brackets of the key lists but leaves the slashes between
    // the parts. The app isn't restarted between links, so each one opens from the screen of the
    // one before.
    await app.page.evaluate((url) => window.kivo.links.open(url), `${LINK_ROOT}/${encodeURI(path)}`)
    await expectScreen(address, text)
    // The path stands on both sides so that a failure names the link it belongs to. The retries
    // give the screen time to settle.
    await eventually(async () => expect([path, await findOutOfReach(app.page)]).toEqual([path, []]))
  }
})

/** What each kind of notification opens, by the sample of that kind. */
const TARGETS: Record<keyof typeof notificationSamples, [address: string, text: string | RegExp]> = {
  activities_created: ["activities", "Open stage"],
  activity_cancelled: ["activityDetail/mountain-trip", "Fyrisvalla station, platform 2"],
  activity_created: ["activityDetail/quiz-night", "Kårhuset, Fyrisvalla"],
  activity_post_created: ["activityPost/hackathon/hackathon-prizes", "lunch and far too many screens"],
  activity_post_comment_created: ["activityPost/club-night/club-night-line-up", "The line-up is complete"],
  activity_question_answered: ["activityDetail/club-night", "From 60 kr"],
  activity_start_date_changed: ["activityDetail/boat-race", "How to build a raft"],
  activity_starting_soon: ["activityDetail/hackathon", "Verkstan, Teknologgatan 3"],
  companies_created: ['companies/["humlan-media","sisu-saimaa"]', "News that fits between two stops"],
  companies_matched: ['companies/["pixelverket","havsro-medtech"]', "Calmer operations"],
  company_created: ["company/fjord-robotics", "Robots for work that nobody misses"],
  company_matched: ["company/pixelverket", "Our first office was a sauna"],
  company_post_created: ["companyPost/nordljus-energi/nordljus-visit", "Twenty-nine came down at once"],
  company_post_comment_created: ["companyPost/nordljus-energi/nordljus-visit", "It was a very good sandwich"],
  department_created: ["department/formula-fyris", "One electric racing car"],
  department_post_created: ["departmentPost/datasektionen-fyris/data-study-hall", "Bring your own bowl"],
  department_post_comment_created: ["departmentPost/datasektionen-fyris/data-study-hall", "Vegan soup too?"],
  departments_created: ['departments/["formula-fyris","klubb-kajplats"]', "Teknologkåren Fyris"],
  job_expires_soon: ["job/game-programmer", "We need someone who can make a moose walk"],
  job_published: ["job/turbine-summer", "Spend ten weeks with the crew"],
  jobs_published: ['jobs/["game-programmer","bank-advisor"]', "Student advisor at weekends"],
  membership_application_approved: ["membership/quay-crew", "Work six evenings"],
  membership_application_approved_awaiting_completion: ["membershipApplicationDetail", "Under review"],
  membership_application_needs_more_info: ["membershipApplicationDetail", "Under review"],
  membership_application_rejected: ["membershipApplicationRejected", "All the altos' chairs are taken"],
  membership_invitation_created: ["membershipApplicationDetail", "Accept"],
  membership_available: ["membership/spex-friends", "First pick of the seats"],
  memberships_available: ["memberships", "Under review"],
  system_maintenance: ["notification/", "Kivo rests for two hours"],
  system_message: ["notification/", /\d at \d\d:\d\d$/],
  ticket_received: ["ticket/club-night", "Ticket 1 of 2"],
  ticket_refunded: ["ticket/hackathon", "Verkstan, Teknologgatan 3"],
  tickets_available: ["activityDetail/spex-premiere", "Meet the cast"],
}

/**
 * `Object.keys` is typed as plain strings. The cast holds because `TARGETS` has to name each kind
 * of the samples, and the compiler rejects a table that lacks one.
 */
const KINDS = Object.keys(TARGETS) as (keyof typeof TARGETS)[]

/** Where a push message can't lead to the same screen, as its path has no room for all that the screen shows. */
const PUSH_TARGETS: Partial<typeof TARGETS> = {
  membership_application_rejected: ["membershipApplicationDetail", "Under review"],
  memberships_available: ["memberships", "My memberships"],
}

test("every kind of notification opens what it is about when its push message is tapped", async () => {
  await app.openSignedIn(ADA)
  for (const eventType of KINDS) {
    // Samples are named with underscores, keys with dashes: `job_published` gives
    // `notification-job-published`.
    const notificationKey = `notification-${eventType.replaceAll("_", "-")}`
    const sample = notificationSamples[eventType]
    // Its application opens, and the sample data have none for that of the list.
    const isRejection = eventType === "membership_application_rejected"
    const metadata = isRejection ? { membershipTypeKey: "robot-builder" } : sample.metadata
    // The backend's own function builds the message, so the test follows its format. `metadata`
    // has to come after the spread sample, or the replacement for the rejection would be lost.
    const data = toPushData({ ...sample, metadata, eventType, notificationKey })
    await app.page.evaluate((message) => window.kivo.push.tap(message), data)
    // The exceptions for push messages come first, and the common table serves the rest. The pair
    // is spread into the address and the text.
    await expectScreen(...(PUSH_TARGETS[eventType] ?? TARGETS[eventType]))
  }
})

/** A row of the list, by its text. */
const rowOf = (eventType: (typeof KINDS)[number]) => {
  // Rebuilds the wording of the row from the translation and the sample's metadata. A text
  // `<f>%{name}</f> starts %{startDate}` with the name "Quiz" would become `Quiz starts .*`: the
  // tags go, the name is filled in, and dates and counts match anything, as the row shows them in
  // a form of its own.
  const { metadata, fallbackMessage } = notificationSamples[eventType]
  // `membershipTypeName` serves as `membershipName` unless the metadata has a `membershipName`
  // itself, which wins because it is spread later.
  const names: Record<string, unknown> = { membershipName: metadata.membershipTypeName, ...metadata }
  const texts: Record<string, string> = notification.notifications.type
  // A kind without a translation falls back to the message in its sample.
  const text = (texts[eventType.replaceAll("_", "-")] ?? fallbackMessage)
    .replace(/<\/?f>/g, "")
    .replace(/%\{(\w+)\}/g, (_, name: string) => (/Date|Count/.test(name) ? ".*" : String(names[name])))
  // The text is used as a pattern, which is what gives `.*` its meaning.
  return app.page.getByRole("button").filter({ hasText: new RegExp(text) })
}

test("every kind of notification opens what it is about from the list", async () => {
  const open = async (eventType: (typeof KINDS)[number]) => {
    await rowOf(eventType).click()
    // The list has to be gone before the text is looked for, so that a row containing the same
    // words can't pass for the screen.
    await app.page.waitForURL(({ pathname }) => pathname !== "/notifications")
    await expectText(TARGETS[eventType][1])
  }
  await app.openSignedIn(ADA)
  await app.press("Notifications")
  // This one leads to a tab, with nothing to go back to.
  await open("activities_created")
  // The list is opened again because the tab offered no way back to it.
  await app.press("Notifications")

  // The list shows them in this order, and draws only those around the ones in view.
  for (const eventType of Object.keys(notificationSamples) as typeof KINDS) {
    // Already opened above.
    if (eventType === "activities_created") continue
    await open(eventType)
    // Going back returns to the list where it was left, with the next row near the view.
    await app.page.goBack()
  }
})

/** How far the page in view is scrolled. */
const readScroll = () =>
  app.page.evaluate(() => {
    // Starts from the element in the middle of the window, which belongs to the topmost page, and
    // climbs to the first ancestor that scrolls. Pages beneath are thus left out. Without such an
    // ancestor the result is undefined, which fails the comparisons below.
    let element = document.elementFromPoint(innerWidth / 2, innerHeight / 2)
    while (element && !/auto|scroll/.test(getComputedStyle(element).overflowY))
      element = element.parentElement
    return element?.scrollTop
  })

const scrollDown = async () => {
  // The wheel acts on what lies under the pointer, so the pointer has to be over the page first.
  await app.page.mouse.move(195, 400)
  await app.page.mouse.wheel(0, 300)
  // The page follows the wheel with a delay, hence the retries. Asking for more than 200 of the
  // 300 pixels proves that it has really moved, without which the later checks for 0 would say
  // nothing.
  await eventually(async () => expect(await readScroll()).toBeGreaterThan(200))
}

test("another event, from a link or a notification, is a page of its own at its top, and Back leads through all", async () => {
  await app.openSignedIn(ADA, "/activityDetail/club-night")
  const { metadata } = notificationSamples.activity_start_date_changed

  await expectText("From 60 kr")
  await scrollDown()
  await app.page.evaluate((url) => window.kivo.links.open(url), `${LINK_ROOT}/activityDetail/quiz-night`)
  await expectScreen("activityDetail/quiz-night", "Kårhuset, Fyrisvalla")
  // Both pages are activities, so a screen reused for the new key would still stand at the old
  // position.
  expect(await readScroll()).toBe(0)

  // Scrolled once more, so that the page opened by the notification has a position it could
  // wrongly take over.
  await scrollDown()
  await app.control.notify({ email: ADA, eventType: "activity_start_date_changed", metadata })
  await app.alert("The start date has been updated").click()
  await expectScreen("activityDetail/boat-race", "How to build a raft")
  expect(await readScroll()).toBe(0)

  // One step goes by the app's button and the other by the browser's, as both have to follow the
  // same history.
  await app.press("Back")
  await expectScreen("activityDetail/quiz-night", "Kårhuset, Fyrisvalla")
  await app.page.goBack()
  await expectScreen("activityDetail/club-night", "From 60 kr")
})

test("what has zoomed in doesn't show through the screens above it", async () => {
  await app.openSignedIn(ADA)
  const unreadCount = app.page.getByText(/^\d$/).filter({ visible: true })
  // The count has to be seen first. Waiting for it to be hidden also succeeds when nothing
  // matches, and would then prove nothing.
  await unreadCount.waitFor()
  await app.page.evaluate((url) => window.kivo.links.open(url), `${LINK_ROOT}/offer/angan-coffee`)
  await expectScreen("offer/angan-coffee", "Buy one cup of filter coffee")
  // Playwright counts an element as visible even if another covers it, so it isn't enough for the
  // offer to lie on top: the screen beneath has to be hidden itself.
  await unreadCount.waitFor({ state: "hidden" })
})
