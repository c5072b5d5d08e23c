/*
 * Drives the notifications screen in a real page while app.control plays the server's side: it
 * writes comments, sends notifications, refuses a chosen request and keeps a log of what the app
 * has asked for. The tests set up an answer first, then press, then compare the page with that
 * log. The calls to last-glanced-at matter most there, as they tell when the app reports the list
 * as seen.
 */
import { useApp } from "./support/app"
import { eventually } from "./support/eventually"

const app = useApp()

const MARK_ALL = "/student-app/v3/notifications/mark-all-as-read"
const LIST = "/student-app/v4/notifications"
const DEPARTMENT_LINK = "https://app-testing.kivo.example?page=department&key=klubb-kajplats"

test("a student reads what has happened, and follows a friend's link from there", async () => {
  const postKey = "club-night-line-up"
  const otto = { type: "user", key: "user-otto" } as const
  await app.control.writeComment({ actor: otto, postKey, message: `These people: ${DEPARTMENT_LINK}` })
  await app.control.notify({ email: "ada@kivo.test", eventType: "activity_post_comment_created" })
  await app.openSignedIn("ada@kivo.test", "/notifications")

  await app.button(/^Otto Bergström replied/).waitFor()
  // The refusal has to be in place before the press, and it is used up by it: the second press of
  // the same button goes through.
  await app.control.replyWith({ method: "PUT", path: MARK_ALL, status: 400 })
  await app.press("Mark all as read")
  await app.page.getByRole("dialog", { name: /^Something went wrong/ }).waitFor()
  await app.press("Got it!")
  await app.press("Mark all as read")
  await app.button("Mark all as read").waitFor({ state: "detached" })

  await app.press(/^Otto Bergström replied/)
  await app.page.getByRole("link", { name: /page=department/ }).click()
  await app.heading("Klubb Kajplats").waitFor()
})

const glances = () => app.control.requests("/student-app/v3/notifications/last-glanced-at")

test("what arrives while its list is open isn't new any more afterwards", async () => {
  await app.openSignedIn()
  await app.press("Notifications")
  await app.button("Mark all as read").waitFor()
  // Until a request has carried an fcmToken, the server has no device to send a push message to,
  // so notifying earlier could go unheard. Some requests have no body, hence the null in the cast.
  await eventually(async () => {
    const requests = await app.control.requests()
    expect(requests.some(({ body }) => (body as { fcmToken?: string } | null)?.fcmToken)).toBe(true)
    expect(await glances()).toHaveLength(1)
  })
  await app.control.notify({ email: "ada@kivo.test", eventType: "activity_created" })
  await app.alert("A new event has been created").waitFor()

  await app.press("Back")
  await app.button("Notifications").waitFor()
  // One glance came from opening the list, the second covers what arrived while it was open.
  expect(await glances()).toHaveLength(2)
  await eventually(async () =>
    expect(await app.page.getByText("1", { exact: true }).filter({ visible: true }).count()).toBe(0),
  )
})

test("what came unheard shows when the list opens again, and isn't reported as seen before", async () => {
  await app.atStart((kivo) => kivo.push.setPermission("denied"))
  await app.openSignedIn()
  await app.press("Notifications")
  await eventually(async () => expect(await glances()).toHaveLength(1))
  await app.press("Back")

  await app.control.notify({ email: "ada@kivo.test", eventType: "activity_created" })
  await app.control.replyWith({ method: "GET", path: LIST, status: 400 })
  // Clears the glance of the first visit from the log, so that the checks below count from zero:
  // one request for the list, and no glance as that request was refused.
  await app.control.forgetRequests()
  await app.press("Notifications")
  await eventually(async () => expect(await app.control.requests(LIST)).toHaveLength(1))
  await app.press("Back")
  expect(await glances()).toEqual([])

  await app.press("Notifications")
  await app.button(/^A new event has been created/).waitFor()
  await eventually(async () => expect(await glances()).toHaveLength(1))
})
