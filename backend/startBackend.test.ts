/** @jest-environment node */
import { mkdir, mkdtemp, writeFile } from "node:fs/promises"
import { tmpdir } from "node:os"
import { join } from "node:path"

import type { Image } from "./pictures/image"
import { startTestClient, useTestClient } from "./useTestClient"

/**
 * Empty until the backend has started, which is why the tests take `call` and `signIn` out of it
 * inside their own bodies.
 */
const backend = useTestClient()

beforeEach(() => backend.call("POST", "/control/reset"))

/**
 * A valid sign-up that the tests below change one field at a time. The capital letter in the
 * address is there to be sent as typed, while the sign-in later uses lower case.
 */
const newStudent = {
  email: "Tove@kivo.test",
  password: "correct horse",
  firstName: "Tove",
  lastName: "Ek",
  language: "sv",
  semester: 1,
  studyLevel: "bachelor",
  orgNodeKey: "teknologkaren-fyris--kemi",
  subjectAreaKeys: ["chemistry"],
}

// The health check needs no token, but a wrong one is still refused there. The request for nodes
// by parent leaves out its query and gets 400, and with a good token an unknown path gets 404.
test.each([
  ["GET", "/student-app/v4/account", "none", 401],
  ["GET", "/student-app/v4/account", "wrong", 401],
  ["GET", "/student-app/v4/account", "good", 200],
  ["GET", "/student-app/v1/version-blocker?platform=web", "none", 200],
  ["GET", "/student-app/v3/org-nodes/by-parent", "good", 400],
  ["GET", "/internals/health", "none", 200],
  ["GET", "/internals/health", "wrong", 401],
  ["GET", "/auth/v1/token", "none", 401],
  ["GET", "/student-app/v4/nothing", "good", 404],
])("%s %s with %s token gives %i", async (method, path, token, status) => {
  const headers = {
    none: {},
    wrong: { authorization: "Bearer a.b.c" },
    good: await backend.signIn("ada@kivo.test"),
  }[token]
  const reply = await backend.call(method, path, undefined, headers as Record<string, string>)
  expect(reply.status).toBe(status)
})

test("a page of another port may call the backend, a page from elsewhere may not", async () => {
  // Browsers send such an `OPTIONS` request by themselves before a call with these headers, and
  // hold the real call back if the answer doesn't allow it.
  const preflight = (origin: string) =>
    backend.call("OPTIONS", "/student-app/v4/account", undefined, {
      origin,
      "access-control-request-method": "PATCH",
      "access-control-request-headers": "authorization,x-zyr-trace,x-firebase-client",
    })

  const { status, headers } = await preflight("http://localhost:8081")
  expect(status).toBe(204)
  expect(headers.get("access-control-allow-origin")).toBe("http://localhost:8081")
  expect(headers.get("access-control-allow-methods")).toContain("PATCH")
  expect(headers.get("access-control-allow-headers")).toContain("x-firebase-client")
  // This host merely begins with "localhost", so a comparison of the beginning alone would let it
  // in.
  expect((await preflight("https://localhost.example")).headers.get("access-control-allow-origin")).toBeNull()
})

test("a refused request can still be read by a page", async () => {
  // No token is sent, so the call is refused. Without the origin header on that reply, a browser
  // would keep even the 401 from the page.
  const { status, headers } = await backend.call("GET", "/student-app/v4/account", undefined, {
    origin: "http://127.0.0.1:19000",
  })
  expect([status, headers.get("access-control-allow-origin")]).toEqual([401, "http://127.0.0.1:19000"])
})

test("a student signs up, confirms the address, changes the profile and leaves", async () => {
  const { call, signIn } = backend
  expect((await call("POST", "/student-app/v3/users", newStudent)).status).toBe(200)
  const token = await signIn("tove@kivo.test", "correct horse")

  const verification = {
    email: "tove@kivo.test",
    provider: "password",
    redirectUrl: "https://link.kivo.example/verify",
    requireStudentEmailDomain: false,
  }
  await call("POST", "/auth/v1/verify-email-address", verification, token)
  const [mail] = (await call("GET", "/control/mails")).body
  expect(mail).toMatchObject({ kind: "verify-email", to: "tove@kivo.test" })
  // Opening the page behind the link is the step that a student takes from the mail. The page must
  // lead on to the redirect address that was sent along.
  const page = await call("GET", new URL(mail.link).pathname)
  expect(page.body).toContain("https://link.kivo.example/verify")
  // An empty change alters nothing and is used here to read the user back.
  const user = await call("PATCH", "/control/users/tove@kivo.test", {})
  expect(user.body.verified).toBe(true)

  const picture = { base64: "aGVq", fileName: "me.png", fileType: "image/png" }
  const changes = { firstName: "Tova", semester: 2, profilePicture: picture }
  const { profilePicture } = (await call("PATCH", "/student-app/v5/account", changes, token)).body
  // The picture comes back with the very bytes that were sent, so the thumbnail's address serves
  // the upload unscaled.
  expect((await call("GET", new URL(profilePicture.thumbnail256.url).pathname)).body).toBe("hej")

  const account = (await call("GET", "/student-app/v4/account", undefined, token)).body
  // The last name and the language were not among the changes and must keep their values from the
  // sign-up.
  expect(account).toMatchObject({ firstName: "Tova", lastName: "Ek", language: "sv", profilePicture })
  expect(account.workspaces[0]).toMatchObject({ semester: 2, orgNodeKey: newStudent.orgNodeKey })
  const branch = account.workspaces[0].orgNodeBranch
  // The branch runs from the student's own node up to the root, and the root is the one without a
  // parent.
  expect(branch.map((node: { type: string }) => node.type)).toEqual(["section", "union", "school", "country"])
  expect(branch.at(-1).parentKey).toBeNull()

  await call("DELETE", "/student-app/v3/users/user", undefined, token)
  // The token is the same as before, but its account is gone, so it no longer opens anything.
  expect((await call("GET", "/student-app/v4/account", undefined, token)).status).toBe(401)
})

// Each row spoils one field of a valid sign-up, so the refusal can have no other cause. Ada's
// address is taken in capitals too, and 13 is the first semester above the limit of 12.
test.each([
  [{ email: "ADA@kivo.test" }, { code: 0 }],
  [{ email: "nobody" }, { code: 1 }],
  [{ password: "short" }, "auth/weak-password"],
  [{ semester: 13 }, "body/semester must be <= 12"],
  [{ orgNodeKey: "nowhere" }, "Unknown orgNodeKey"],
])("a sign-up with %j is refused", async (change, error) => {
  const { status, body } = await backend.call("POST", "/student-app/v3/users", { ...newStudent, ...change })
  expect(status).toBe(400)
  // An error given as text must match in full, while one given as an object is compared by its
  // code and may hold more.
  expect(body.error).toEqual(typeof error === "string" ? error : expect.objectContaining(error))
})

test("following changes the department, the count and the feed's suggestions", async () => {
  const { call, signIn } = backend
  const token = await signIn("ada@kivo.test")
  const departmentKeys = ["fyris-robotik", "fyris-spexet"]
  const followCount = async () =>
    (await call("GET", "/student-app/v3/departments/follow-count", undefined, token)).body.count
  const robotics = async () =>
    (await call("GET", "/student-app/v3/departments/department/fyris-robotik", undefined, token)).body

  // The state before is kept whole, so the end of the test can check that unfollowing puts back
  // the count and the flag together.
  const before = await robotics()
  await call("POST", "/student-app/v3/departments/follow", { departmentKeys }, token)
  // Ada follows 3 departments in the sample data, and 2 more make 5.
  expect(await followCount()).toBe(5)
  expect(await robotics()).toMatchObject({ isFollowing: true, followerCount: before.followerCount + 1 })

  // The keys to unfollow travel in the query and not in a body, with the name repeated once for
  // each key.
  const query = departmentKeys.map((key) => `departmentKeys[]=${key}`).join("&")
  await call("DELETE", `/student-app/v3/departments/follow?${query}`, undefined, token)
  expect(await followCount()).toBe(3)
  expect(await robotics()).toEqual(before)
})

test("the feed pages through the item types that were asked for", async () => {
  const { call, signIn } = backend
  const token = await signIn("ada@kivo.test")
  const feed = async (query: string) =>
    (await call("POST", `/student-app/v5/feed?${query}`, { activity_created: "v5" }, token)).body.items

  // The second page starts where the first one ends. A wrong offset would repeat an item, and the
  // set of keys would then be smaller than the list.
  const first = await feed("offset=0&limit=5")
  const rest = await feed("offset=5&limit=100")
  const keys = [...first, ...rest].map(({ data }) => data.activityKey)
  expect(first).toHaveLength(5)
  expect(new Set(keys).size).toBe(keys.length)
  // More than 20 items with 5 on the first page means that the second page really had something to
  // add.
  expect(keys.length).toBeGreaterThan(20)
  expect([...first, ...rest].every(({ type }) => type === "activity_created")).toBe(true)
})

test("staged replies come in order, match one segment for a star, and run out", async () => {
  const { call } = backend
  const path = "/student-app/v1/version-blocker"
  // The method may be written in small letters, and the star stands for the last segment of the
  // path. This reply serves two calls, the ones after it one call each.
  await call("POST", "/control/replies", { method: "get", path: "/student-app/v1/*", status: 503, times: 2 })
  await call("POST", "/control/replies", { path, status: 400, body: { error: "no" } })
  await call("POST", "/control/replies", { path, drop: true })
  await call("POST", "/control/replies", { path, delayMs: 150 })

  expect((await call("GET", path)).status).toBe(503)
  expect((await call("GET", path)).status).toBe(503)
  expect(await call("GET", path)).toMatchObject({ status: 400, body: { error: "no" } })
  // A dropped reply has no status at all: the connection ends and `fetch` rejects.
  await expect(call("GET", path)).rejects.toThrow()
  const start = Date.now()
  // The last staged reply sets nothing but a delay, so the real answer comes through, just later.
  // The limit is 145 and not 150 because a timer may fire slightly early by the clock.
  expect((await call("GET", path)).body).toEqual({ buildNumber: 0 })
  expect(Date.now() - start).toBeGreaterThanOrEqual(145)
})

test("the request log has what was sent, also of refused requests", async () => {
  const { call } = backend
  await call("POST", "/student-app/v4/events?a=1", { events: [] }, { "x-zyr-trace": "zyr-trace_1" })
  const requests = (await call("GET", "/control/requests")).body
  // The list must hold exactly this one request, so neither the reset before the test nor the
  // reading of the log may show up in it. The call had no token, and its body is logged all the
  // same.
  expect(requests).toEqual([
    expect.objectContaining({
      method: "POST",
      path: "/student-app/v4/events",
      query: { a: "1" },
      body: { events: [] },
      headers: expect.objectContaining({ "x-zyr-trace": "zyr-trace_1" }),
      status: 401,
    }),
  ])
})

test("flags and the build number are switched, and a reset puts them back", async () => {
  const { call } = backend
  const flags = async () =>
    (await call("POST", "/student-app/v1/feature-flags", { flags: ["MAINTENANCE"] })).body
  await call("PATCH", "/control/flags", { MAINTENANCE: true })
  await call("PATCH", "/control/build-number", { buildNumber: 7 })
  expect(await flags()).toEqual({ MAINTENANCE: true })
  expect((await call("GET", "/student-app/v1/version-blocker")).body).toEqual({ buildNumber: 7 })
  // A misspelt flag is refused, so a test can't switch on a name that nothing reads and go on
  // unaware.
  expect((await call("PATCH", "/control/flags", { MAINTENANCES: true })).status).toBe(400)

  await call("POST", "/control/reset")
  expect(await flags()).toEqual({ MAINTENANCE: false })
  expect((await call("GET", "/student-app/v1/version-blocker")).body).toEqual({ buildNumber: 0 })
})

test("every sample account has its place in the tree, with every picture served", async () => {
  const { call, signIn } = backend
  const token = await signIn("ada@kivo.test")
  for (const email of ["ada", "otto", "freja", "uma"].map((name) => `${name}@kivo.test`)) {
    const { body } = await call("GET", "/student-app/v4/account", undefined, await signIn(email))
    expect(body.workspaces[0].orgNodeBranch.at(-1)).toMatchObject({ type: "country" })
  }
  const departments = await call("POST", "/student-app/v4/search/departments", { searchString: "" }, token)
  expect(departments.body.length).toBeGreaterThanOrEqual(45)
  // Departments without a logo are left out by the empty array. A promise is not an array, so
  // `flatMap` keeps it as one element for `Promise.all` to wait for.
  const logos = departments.body.flatMap(({ logo }: { logo: Image | null }) =>
    logo ? call("GET", new URL(logo.thumbnail64.url).pathname) : [],
  )
  for (const logo of await Promise.all(logos)) expect(logo.headers.get("content-type")).toBe("image/svg+xml")
})

test("a built browser app is served with the API, and nothing outside its folder", async () => {
  const folder = await mkdtemp(join(tmpdir(), "kivo-"))
  const web = join(folder, "web")
  await mkdir(web)
  await writeFile(join(web, "index.html"), "the app")
  // The file lies beside the served folder, one step up from it, where the last request tries to
  // reach.
  await writeFile(join(folder, "secret.txt"), "secret")
  // The shared backend serves no browser app, so this test starts its own and must close it, also
  // when an expectation fails.
  const site = await startTestClient({ web })
  try {
    expect(await site.call("GET", "/")).toMatchObject({ status: 200, body: "the app" })
    // A path without a file ending gets the app's page, so that the app can do the routing. A
    // missing script or an unknown API path must stay a 404 and not turn into that page.
    expect(await site.call("GET", "/activity/spex-premiere")).toMatchObject({ status: 200, body: "the app" })
    expect((await site.call("GET", "/missing.js")).status).toBe(404)
    expect((await site.call("GET", "/student-app/v9/missing")).status).toBe(404)
    // `fetch` would resolve a plain `/../` before sending it. With the slash encoded, the two dots
    // reach the server as they are.
    expect((await site.call("GET", "/..%2fsecret.txt")).body).not.toBe("secret")
  } finally {
    await site.close()
  }
})
