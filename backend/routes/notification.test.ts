/** @jest-environment node */
import { useTestClient } from "../useTestClient"

const backend = useTestClient()

test("somebody is told of something: it counts until they look, and reaches their open app", async () => {
  const ada = await backend.signIn("ada@kivo.test")
  const call = (method: string, path: string, body?: unknown) =>
    backend.call(method, `/student-app/${path}`, body, ada)
  const count = async () => (await call("GET", "v3/notifications/unglanced-count")).body.count

  await call("PATCH", "v5/account", { fcmToken: "device" })
  // Opens the push stream under the token just registered, before anything is sent, so that the
  // notification can arrive on it.
  const device = await fetch(`${backend.url}/push-provider/device`)
  const reader = device.body!.getReader()
  // Takes the first chunk off the stream, so that the next read waits for the notification.
  await reader.read()

  await call("PUT", "v3/notifications/last-glanced-at")
  expect(await count()).toBe(0)
  // Otto's notification must not raise Ada's count, which is expected to be 1 further down.
  await backend.call("POST", "/control/notifications", {
    email: "otto@kivo.test",
    eventType: "job_published",
  })
  const sent = { email: "ada@kivo.test", eventType: "jobs_published", metadata: { jobKeys: ["a", "b"] } }
  const { notificationKey } = (await backend.call("POST", "/control/notifications", sent)).body
  expect(await count()).toBe(1)
  expect((await call("GET", "v4/notifications?offset=0&limit=1")).body).toMatchObject([
    { notificationKey, isRead: false, metadata: sent.metadata },
  ])

  const { value } = await reader.read()
  // A server-sent event arrives, so its "data: " prefix goes before parsing. The list gives
  // jobKeys as an array, the push as a JSON string.
  expect(JSON.parse(Buffer.from(value!).toString().replace("data: ", ""))).toMatchObject({
    notificationKey,
    jobKeys: '["a","b"]',
  })
  await reader.cancel()
})
