/** @jest-environment node */
import { CancelToken } from "apisauce"

import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { identityProvider } from "@/platform/identity/identityProvider"
import { delay } from "@/utils/delay"
import { Time } from "@/utils/Time"

import { Api } from "./Api"
import { apiMonitor } from "./apiMonitor"
import type { HttpClient, HttpRequest, RequestConfig } from "./HttpClient"
import { startTestServer } from "./startTestServer"
import { readOutcome } from "./readOutcome"

// Waiting is replaced throughout, so the tests can read how long a wait was meant to be without
// sitting through it.
jest.mock("@/utils/delay", () => ({ delay: jest.fn() }))
// Both values turn up in the expected user agent, "kivo-student-app/42 (android)".
jest.mock("@/platform/device/device", () => ({ BUILD_NUMBER: "42", DEVICE_PLATFORM: "android" }))
jest.mock("@/platform/crashReporter/crashReporter", () => ({
  crashReporter: { breadcrumb: jest.fn(), event: jest.fn(), reportError: jest.fn() },
}))
jest.mock("@/platform/identity/identityProvider", () => ({
  identityProvider: { currentUser: jest.fn(), idTokenResult: jest.fn() },
}))

const reporter = jest.mocked(crashReporter)
const identity = jest.mocked(identityProvider)

let server: Awaited<ReturnType<typeof startTestServer>>
let api: Api
/**
 * One resolver for each health check that is waiting; calling it lets that check run.
 */
let healthChecks: (() => void)[]

/**
 * Makes a new user object at each sign-in, so the same uid signed in twice gives two different
 * objects.
 */
const signIn = (uid = "ada") =>
  void identity.currentUser.mockReturnValue({ uid, email: null, emailVerified: true })
const signOut = () => void identity.currentUser.mockReturnValue(null)
/**
 * The lengths of the waits in the order they were asked for, those between health checks included.
 */
const waits = () => jest.mocked(delay).mock.calls.map(([milliseconds]) => milliseconds)
const sent = () => server.requests.map(({ method, url }) => `${method} ${url}`)

/**
 * `config` is spread last, so what the Api hands to the call overrides the options of the test.
 */
const request = (method: string, url: string, options: HttpRequest = {}) =>
  api.call(async (client: HttpClient, config?: RequestConfig) => {
    return readOutcome(await client.any({ method, url, ...options, ...config }))
  })

beforeAll(async () => {
  server = await startTestServer()
  // The address isn't known until the server runs; the other entries are kept.
  globalThis.__ENV__ = { ...__ENV__, SERVER_BASE_URL: server.url }
})
// This runs even if the server has failed to start, and then there is nothing to stop.
afterAll(() => server?.stop())

beforeEach(() => {
  // Clears the recorded calls but not the implementations, which is why sign-in, token and delay
  // are set up again below.
  jest.clearAllMocks()
  server.reset()
  signIn()
  identity.idTokenResult.mockResolvedValue({
    token: "the-token",
    expirationTime: new Date(Date.now() + Time.HOUR).toISOString(),
  })
  // A new list drops the resolvers of the former test, so a loop of checks still waiting there
  // never goes on into this one.
  healthChecks = []
  // Retries go on at once; the health checks wait until the test lets them go.
  jest
    .mocked(delay)
    .mockImplementation((milliseconds) =>
      milliseconds === 5 * Time.SECOND
        ? new Promise((resolve) => healthChecks.push(resolve))
        : Promise.resolve(),
    )
  // The breaker and its count live in the instance, so a new one starts each test with the breaker
  // off.
  api = new Api({ url: `${server.url}/student-app`, timeout: 3 * Time.SECOND })
})

describe("headers and tokens", () => {
  test("each request says who sends it and keeps the base's path, with or without a leading slash", async () => {
    await request("post", "/v4/events", { data: { events: [] } })
    await request("get", "v5/activities", { params: { limit: 3 } })

    // Resolving "/v4/events" as a URL against the base would lose "/student-app"; here it has to
    // stay.
    expect(sent()).toEqual(["POST /student-app/v4/events", "GET /student-app/v5/activities?limit=3"])
    // The trace id is four groups of four hexadecimal digits after its prefix. Other headers may
    // be there too, as `toMatchObject` lets them pass.
    expect(server.requests[0]).toMatchObject({
      body: '{"events":[]}',
      headers: {
        accept: "application/json",
        "content-type": "application/json; charset=utf-8",
        "user-agent": "kivo-student-app/42 (android)",
        authorization: "Bearer the-token",
        "x-zyr-trace": expect.stringMatching(/^zyr-trace_([0-9a-f]{4}-){3}[0-9a-f]{4}$/),
      },
    })
  })

  // Method and address count together, down to the leading slash: a post to "/v3/users" goes
  // without a token, while a get to it or a post to "v3/users" carries one.
  test.each([
    ["get", "/v4/subject-area-categories", false],
    ["get", "/v3/org-nodes/by-parent", false],
    ["get", "/v1/version-blocker", false],
    ["post", "/v4/events/off-session", false],
    ["post", "/v3/users", false],
    ["post", "v1/reset-password", false],
    ["post", "/v1/feature-flags", true],
    ["post", "v3/users", true],
    ["post", "/v1/reset-password", true],
    ["get", "/v3/users", true],
  ])("%s %s carries a token: %s", async (method, url, hasToken) => {
    await request(method, url)
    expect(server.requests[0]?.headers.authorization).toBe(hasToken ? "Bearer the-token" : undefined)
  })

  test("signed out, a request is cancelled after five tries for a token", async () => {
    signOut()
    expect(await request("get", "/v4/account")).toEqual({ kind: "cancelled" })
    expect(sent()).toEqual([])
    // Five tries have four waits between them, each half as long again as the one before: 1500 *
    // 1.5 = 2250, and so on.
    expect(waits()).toEqual([1500, 2250, 3375, 5062.5])
    expect(reporter.reportError).toHaveBeenCalledWith(
      new Error("No current user"),
      "Failed to set bearer token on get /v4/account",
    )
  })

  // The second row keeps the uid, so comparing uids wouldn't be enough to pass it: a new sign-in
  // counts as somebody else.
  test.each([
    ["the next user", signIn, "otto"],
    ["the same user, signed in anew", signIn, "ada"],
    ["whoever signs in next, if nobody was signed in", signOut, "otto"],
  ])("a request that waits for a token doesn't go out for %s", async (_, start, next) => {
    start()
    // The first try gets no token, and during the wait that follows the next user signs in.
    jest.mocked(delay).mockImplementationOnce(async () => signIn(next))
    identity.idTokenResult.mockRejectedValueOnce(new Error("offline"))
    expect(await request("post", "/v5/posts")).toEqual({ kind: "cancelled" })
    expect(sent()).toEqual([])
  })

  test.each([
    ["the next user", "cancelled", () => signIn("otto")],
    ["nobody", "cancelled", signOut],
    ["the same user", "ok", () => {}],
  ])("a call that looks before it writes, with %s signed in by then: %s", async (_, kind, change) => {
    // Both requests belong to one call, and the user changes between them. The read has gone out
    // by then, so one request reaches the server when the write is cancelled, and two when the
    // user is still the same.
    const result = await api.call(async (client) => {
      await client.get("/v5/posts")
      change()
      return readOutcome(await client.post("/v5/posts"))
    })
    expect(result).toEqual({ kind })
    expect(server.requests).toHaveLength(kind === "ok" ? 2 : 1)
  })

  // The table above has the same request carry a token when somebody is signed in.
  test("signed out, the feature flags are asked for without a token", async () => {
    signOut()
    expect(await request("post", "/v1/feature-flags")).toEqual({ kind: "ok" })
    expect(server.requests[0]?.headers.authorization).toBeUndefined()
  })

  test.each([
    [true, "Bearer the-token"],
    [false, undefined],
  ])("a scan session's request goes out at once, signed in: %s", async (isSignedIn, authorization) => {
    if (!isSignedIn) signOut()
    await request("put", "/v3/activities/party/consume-ticket", { headers: { "x-scan-session-id": "door" } })
    expect(server.requests[0]?.headers).toMatchObject({ "x-scan-session-id": "door" })
    expect(server.requests[0]?.headers.authorization).toBe(authorization)
    // Not even the first wait of 1500 ms may hold up a scan, with or without a user.
    expect(waits()).toEqual([])
  })

  test("a scan session's request doesn't wait for a token that can't be renewed", async () => {
    // A promise that never settles plays a renewal that gets no answer.
    identity.idTokenResult.mockReturnValue(new Promise(() => {}))
    // Set before the request starts, so that its timers are fake ones. The three exceptions stay
    // real because Node's network code and promises need them to move on.
    jest.useFakeTimers({ doNotFake: ["nextTick", "setImmediate", "queueMicrotask"] })
    const answer = request("put", "/v3/activities/party/consume-ticket", {
      headers: { "x-scan-session-id": "door" },
    })
    // Two seconds of fake time have to be enough for the request to give up on the token and go
    // out without one.
    await jest.advanceTimersByTimeAsync(2 * Time.SECOND)
    jest.useRealTimers()
    expect(await answer).toEqual({ kind: "ok" })
    expect(server.requests[0]?.headers.authorization).toBeUndefined()
  })

  test("a request's own header wins, and so does a call's own base", async () => {
    // The base goes to `call` and the header to the request: "/auth" takes the place of
    // "/student-app", and "mine" that of the user's token.
    await api.call(
      (client, config) => client.get("/v1/token", {}, { ...config, headers: { Authorization: "mine" } }),
      { baseURL: `${server.url}/auth` },
    )
    expect(sent()).toEqual(["GET /auth/v1/token"])
    expect(server.requests[0]?.headers.authorization).toBe("mine")
  })
})

describe("retries", () => {
  // Four times means one try and three retries. A post is sent once, but for "v5/categories" after
  // a lost connection; a put is repeated, but not where it cancels a purchase or consumes a ticket
  // or undoes that.
  test.each([
    ["get", { status: 503 }, 4],
    ["put", { status: 500 }, 4],
    ["delete", { drop: true }, 4],
    ["post", { status: 503 }, 1],
    ["post", { drop: true }, 1],
    ["post", { drop: true }, 4, "v5/categories"],
    ["patch", { drop: true }, 1],
    ["get", { status: 404 }, 1],
    ["get", { hang: true }, 1],
    ["get", { status: 429 }, 1],
    ["put", { drop: true }, 1, "/v3/purchase/cancel"],
    ["put", { status: 503 }, 1, "/v3/activities/party/consume-ticket"],
    ["put", { status: 503 }, 1, "/v3/activities/party/undo-consume-ticket"],
  ])("%s after %j is sent %i time(s)", async (method, reply, times, url = "/v4/thing") => {
    // Five bad replies are more than the four tries use up, so it is the limit that ends the
    // retries and not a good answer.
    server.replies.push(reply, reply, reply, reply, reply)
    await request(method, url)
    expect(server.requests).toHaveLength(times)
    if (times > 1) expect(waits()).toEqual([500, 1000, 2000])
  })

  // The error is the same in both rows. What differs is the time: lost at once, it is a failed
  // connection and is retried; lost after the full 20 ms, it counts as a timeout and is not.
  test.each([
    [0, "cannot-connect", 4],
    [20, "timeout", 1],
  ])("a connection that is lost after %i ms of 20: %s", async (duration, kind, times) => {
    const adapter = jest.fn(async (config: object) => {
      const end = Date.now() + duration
      // Looks at the clock until the time is up, as a timer might fire a little early by that
      // clock.
      while (Date.now() < end) await new Promise(setImmediate)
      throw Object.assign(new Error("Network Error"), { code: "ERR_NETWORK", config })
    })
    expect(await request("get", "/v4/thing", { adapter, timeout: 20 })).toMatchObject({ kind })
    expect(adapter).toHaveBeenCalledTimes(times)
  })

  test("a request is repeated as it was, and the caller sees only its success", async () => {
    server.replies.push({ status: 502 })
    expect(await request("put", "/v4/thing", { data: { name: "Åsa" }, params: { a: 1 } })).toEqual({
      kind: "ok",
    })

    const [first, second] = server.requests
    // Headers are compared as well, so the retry keeps the trace id and the token of the first
    // try.
    expect(second).toEqual(first)
    // The data has been turned into JSON once; a second pass over the finished text would put it
    // in quotes.
    expect(first?.body).toBe('{"name":"Åsa"}')
    // One token and one breadcrumb serve both tries.
    expect(identity.idTokenResult).toHaveBeenCalledTimes(1)
    expect(reporter.breadcrumb).toHaveBeenCalledTimes(1)
  })

  test("a request isn't repeated once its user has signed out, but one that needs no user is", async () => {
    // The user signs out during the wait before a retry.
    jest.mocked(delay).mockImplementation(async () => signOut())
    server.replies.push({ status: 503 }, { status: 503 })
    expect(await request("put", "/v4/thing")).toMatchObject({ kind: "server" })
    signIn()
    expect(await request("get", "/v3/org-nodes/by-parent")).toEqual({ kind: "ok" })
    // One put that isn't repeated, and a get that is sent twice because its address needs no
    // token.
    expect(server.requests).toHaveLength(3)
  })

  test("a request that its user cancels is neither sent nor repeated", async () => {
    const source = CancelToken.source()
    // Cancelled before the request is made, so nothing may reach the server.
    source.cancel()
    expect(await request("get", "/v4/thing", { cancelToken: source.token })).toEqual({ kind: "cancelled" })
    expect(sent()).toEqual([])
  })
})

describe("circuit breaker", () => {
  const trip = async () => {
    server.replies.push({ status: 429 })
    await request("get", "/v4/thing")
    expect(api.circuitBreakerActive).toBe(true)
    // Forgets the request that tripped the breaker, so the tests see what is sent from here on.
    server.reset()
  }

  /** Lets the next health check go and waits for the one after it, or for the breaker to clear. */
  const checkHealth = async (reply: { status?: number; body?: unknown }) => {
    // A health check is repeated like other get requests, so a bad status is queued for all four
    // tries; with one reply the retry would succeed and the check would count as good.
    server.replies.push(...(reply.status ? Array(4).fill(reply) : [reply]))
    healthChecks.shift()?.()
    while (healthChecks.length === 0 && api.circuitBreakerActive) {
      // A real timer, since `delay` is mocked: it gives the network time to bring the answer.
      await new Promise((resolve) => setTimeout(resolve, 1))
    }
  }
  const ok = { body: { status: "ok" } }

  // The first five are held back and the last three go out. The leading slash matters here too:
  // "/v5/feed" is held and "v5/feed" is not.
  test("holds back heavy requests before they are sent, and no others", async () => {
    await trip()
    const outcomes = await Promise.all(
      [
        ["post", "/v5/feed"],
        ["post", "/v4/events"],
        ["post", "/v4/events/off-session"],
        ["get", "v5/activities/a1/posts"],
        ["get", "/v4/companies/followed"],
        ["post", "v5/feed"],
        ["post", "/v3/users"],
        ["post", "/v5/search"],
      ].map(([method, url]) => request(method!, url!)),
    )

    expect(outcomes.map(({ kind }) => kind)).toEqual([...Array(5).fill("cancelled"), "ok", "ok", "ok"])
    // Sorted because the requests go out side by side and may arrive in another order.
    expect(sent().sort()).toEqual([
      "POST /student-app/v3/users",
      "POST /student-app/v5/feed",
      "POST /student-app/v5/search",
    ])
    expect(new Api().circuitBreakerActive).toBe(false)
  })

  test("clears after six good answers in a row; a failed check doesn't count", async () => {
    await trip()
    // The count runs 1, 2, back to 0 at "busy", then 1, 2, 3, stays at 3 through the failed check,
    // and ends at 5: one short of clearing.
    for (const reply of [ok, ok, { body: { status: "busy" } }, ok, ok, ok, { status: 500 }, ok, ok]) {
      await checkHealth(reply)
    }
    // Health is asked for at the root of the server, outside the "/student-app" base.
    expect(sent()[0]).toBe("GET /internals/health")
    expect(reporter.reportError.mock.lastCall?.[0]).toMatchObject({
      message: "Get systems status error",
      cause: { message: expect.stringMatching(/^server: /) },
    })
    expect(await request("post", "/v5/feed")).toEqual({ kind: "cancelled" })

    await checkHealth(ok)
    expect(api.circuitBreakerActive).toBe(false)
    expect(await request("post", "/v5/feed")).toEqual({ kind: "ok" })
    // With the breaker clear, the loop has ended and no further check is waiting.
    expect(healthChecks).toHaveLength(0)
  })

  test("starts counting again at a new 429, with one loop of checks", async () => {
    await trip()
    await checkHealth(ok)
    server.replies.push({ status: 429 })
    await request("get", "/v4/thing")
    expect(api.systemsStatusOkCount).toBe(0)
    // A second loop, started by the second 429, would have left two checks waiting.
    expect(healthChecks).toHaveLength(1)
  })

  // A 429 from either of the first two addresses leaves the breaker alone; "/v5/categories" with
  // its slash trips it.
  test.each([
    ["v5/categories", false],
    ["/v4/events/off-session", false],
    ["/v5/categories", true],
  ])("a 429 to post %s trips it: %s", async (url, trips) => {
    server.replies.push({ status: 429 })
    await request("post", url)
    expect(api.circuitBreakerActive).toBe(trips)
  })

  test("holds back the retry of a request that was on its way", async () => {
    server.replies.push({ status: 503 }, { status: 429 })
    // While the first request waits to be retried, another one takes the queued 429 and trips the
    // breaker.
    jest.mocked(delay).mockImplementationOnce(async () => {
      await request("get", "/v4/thing")
    })
    // The caller gets the first answer, the 503, since the retry that would have followed was held
    // back.
    expect(await request("get", "/v4/jobs/saved")).toMatchObject({ kind: "server" })
    expect(sent()).toEqual(["GET /student-app/v4/jobs/saved", "GET /student-app/v4/thing"])
  })
})

describe("breadcrumbs", () => {
  test("tell what was asked for, without the secrets in it", async () => {
    // The personal number is nested, to show that the search for secrets goes below the top level.
    await request("post", "/v4/account", {
      data: { email: "ada@kivo.test", password: "hush", workspace: { personalNumber: "19900101" } },
      headers: { "x-scan-session-id": "session" },
    })

    const [traceId, crumb] = reporter.event.mock.calls[0]!
    expect(traceId).toBe(server.requests[0]?.headers["x-zyr-trace"])
    // Secrets are replaced by true, which still tells that they were sent; the e-mail address
    // stays readable.
    expect(crumb).toEqual({
      meta: {
        method: "post",
        url: "/v4/account",
        headers: expect.objectContaining({ Authorization: true, "x-scan-session-id": true }),
      },
      payload: '{"email":"ada@kivo.test","password":true,"workspace":{"personalNumber":true}}',
    })
    // The trace id is already the first argument of the event and isn't repeated among the
    // headers.
    expect(crumb.meta).not.toHaveProperty("headers.x-zyr-trace")
  })

  test("tell how a call went", async () => {
    server.replies.push({ status: 404, body: { error: "No such thing" } })
    await request("get", "/v4/thing")
    // Date and duration differ from run to run, so both lines are cut to "-". The timeout of 3000
    // is the one given to the Api before each test.
    expect(reporter.breadcrumb.mock.calls[0]?.[0].replace(/Date: .*|Duration: \d+/g, "-")).toBe(
      [
        "Request: GET /v4/thing",
        "Status: 404, problem: CLIENT_ERROR",
        'Error: {"error":"No such thing"}',
        "-",
        "-",
        "Timeout: 3000",
        "CTC: none",
        "Has bearer token: true",
        "Content length: 0",
      ].join("\n"),
    )
  })

  test("leave the answer to a call that went well unread: it may be long", () => {
    // Turning this into text would run the getter and throw, so the test fails if the data of a
    // good answer is read.
    const data = {
      get offices(): unknown[] {
        throw new Error("This takes time")
      },
    }
    apiMonitor({ ok: true, problem: null, originalError: null, status: 200, data })
    // The line ends right after the status: a problem is named for failed calls alone.
    expect(reporter.breadcrumb.mock.calls[0]?.[0]).toContain("Status: 200\n")
  })

  test("a call without an answer leaves one too", async () => {
    server.replies.push({ drop: true })
    await request("post", "/v3/users")
    // `[^]*` also matches line breaks, which a dot would not, and so skips the lines between the
    // date and the last one.
    expect(reporter.breadcrumb.mock.calls[0]?.[0]).toMatch(
      /^Request: POST \/v3\/users\nStatus: none, problem: CONNECTION_ERROR\nDate: none\n[^]*Content length: 0$/,
    )
  })
})
