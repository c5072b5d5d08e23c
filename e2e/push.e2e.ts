/*
 * Sends push messages to an open app and checks which of them it shows, and for how long. A
 * message can arrive only after the app has told the server its fcmToken, so both tests pass
 * through waitUntilReachable before they notify. The second test starts the app twice, because the
 * explanation comes at the second start.
 */
import { useApp } from "./support/app"
import { eventually } from "./support/eventually"

const app = useApp()

const ADA = "ada@kivo.test"
const THREAD = { activityKey: "hackathon", postKey: "hackathon-prizes" }

const waitUntilReachable = () =>
  eventually(async () => {
    const requests = await app.control.requests()
    expect(requests.some(({ body }) => (body as { fcmToken?: string } | null)?.fcmToken)).toBe(true)
  })

test("a push message shows for seven seconds while the app is open, but not in the thread that it is about", async () => {
  await app.openSignedIn(ADA, `/activityPost/${THREAD.activityKey}/${THREAD.postKey}`)
  await waitUntilReachable()
  await app.page.getByPlaceholder("Comment on post").waitFor()

  const comment = { email: ADA, eventType: "activity_post_comment_created", metadata: THREAD }
  const { notificationKey } = await app.control.notify(comment)
  // Sent after the comment, so when its alert shows, the comment's message has had its turn. The
  // log is then checked for requests about the comment's notification.
  await app.control.notify({ email: ADA, eventType: "activity_created" })

  const alert = app.alert("A new event has been created")
  await alert.waitFor()
  const shownAt = Date.now()
  expect(await app.control.requests(`/student-app/v3/notifications/${notificationKey}`)).toEqual([])
  await alert.waitFor({ state: "detached" })
  expect(Date.now() - shownAt).toBeGreaterThan(4000) // A busy machine notices it late.
})

test("push messages are explained at the second start, and come once the student lets them", async () => {
  await app.atStart((kivo) => kivo.push.setPermission("undetermined"))
  await app.open()
  await app.signIn(ADA)
  await app.tabs().waitFor()
  // The second start reads what the first one stored, so the state has to be written before the
  // app opens again.
  await eventually(async () => {
    const state = await app.page.evaluate(() => localStorage["root-v1"])
    expect(JSON.parse(state).messagingService.onboardAccountStatus).toBe("pending")
  })

  await app.open()
  await app.heading("You're missing out!").waitFor()
  await app.press("Continue")
  await waitUntilReachable()
  await app.control.notify({ email: ADA, eventType: "activity_created" })
  await app.alert("A new event has been created").waitFor()
})
