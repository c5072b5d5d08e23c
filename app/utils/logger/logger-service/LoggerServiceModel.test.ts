/*
 * Runs the real model against a fake client whose replies each test chooses, with fake timers in
 * place of the 2 s interval. The tests follow records from the batch to the posted body and, after
 * a failure, back into the batch or out of it. They also pin what must not mix: records of one
 * session with the next, and old records with newer ones when the batch is full. The last two fix
 * the exact JSON that is sent and stored.
 */
import { getSnapshot } from "mobx-state-tree"

import type { HttpClient, RequestConfig, RequestFunction } from "@/services/api/ApiIndex"

import { LoggerServiceModel } from "./LoggerServiceModel"

type Reply = { ok: boolean; problem?: string; status?: number; data?: unknown }
const ok = { ok: true }

/** A service whose requests get the replies of `answer`. */
const createService = (answer: (path: string) => Reply | Promise<Reply> = () => ok) => {
  // The unused parameters give the recorded calls their types, so that tests can read body and
  // config.
  const post = jest.fn(async (path: string, _body?: unknown, _config?: unknown) => answer(path))
  const client = { post } as unknown as HttpClient
  const api = {
    call: <Result>(request: RequestFunction<Result>, config?: RequestConfig) => request(client, config),
  }
  return { post, service: LoggerServiceModel.create({}, { api }) }
}

const record = (target: string) => ({ type: "load" as const, target })
const targets = ({ batch }: { batch: { target?: string }[] }) => batch.map(({ target }) => target)
/**
 * Reads the targets out of the body of a recorded call.
 */
const sent = ([, body]: unknown[]) => targets({ batch: (body as { events: { target?: string }[] }).events })

// Must come before a service is created, since creation starts the interval.
beforeEach(() => jest.useFakeTimers())

test("sends the batch every 2 s once it is known whether a user is signed in", async () => {
  const { service, post } = createService()
  service.addToBatch(record("a"))
  // Five intervals pass, but the status is still "pending", so the record waits.
  await jest.advanceTimersByTimeAsync(10_000)
  expect(post).not.toHaveBeenCalled()

  service.setIsAuthenticated()
  await jest.advanceTimersByTimeAsync(2000)
  service.setIsAuthenticated("authenticated")
  service.addToBatch([record("b"), record("c")])
  // Two intervals: the first sends both records, the second finds an empty batch and posts
  // nothing.
  await jest.advanceTimersByTimeAsync(4000)

  expect(post.mock.calls.map((call) => [call[0], sent(call)])).toEqual([
    ["/v4/events/off-session", ["a"]],
    ["/v4/events", ["b", "c"]],
  ])
})

// The last value tells whether the records stay for another try. Status 429 stands in two rows:
// bare it is kept, with an error body from the API it is dropped.
test.each<[string, Reply, boolean]>([
  ["server", { ok: false, problem: "SERVER_ERROR", status: 503 }, true],
  ["timeout", { ok: false, problem: "TIMEOUT_ERROR" }, true],
  ["rejected", { ok: false, problem: "CLIENT_ERROR", status: 429 }, true],
  ["cannot-connect", { ok: false, problem: "NETWORK_ERROR" }, false],
  ["cancelled", { ok: false, problem: "CANCEL_ERROR" }, false],
  ["unknown", { ok: false, problem: "UNKNOWN_ERROR" }, false],
  ["bad-request", { ok: false, problem: "CLIENT_ERROR", status: 400 }, false],
  ["unauthorized", { ok: false, problem: "CLIENT_ERROR", status: 401 }, false],
  [
    "api-error",
    {
      ok: false,
      problem: "CLIENT_ERROR",
      status: 429,
      data: { error: { code: 7, message: "", metadata: null } },
    },
    false,
  ],
])("keeps or drops records after the failure %s", async (_, reply, isKept) => {
  const { service } = createService(() => reply)
  service.addToBatch([record("a"), record("b")])
  // Called directly, a flush doesn't heed the "pending" status; only the interval does. The batch
  // is emptied before this call returns, so "meanwhile" lands in a new one.
  const flush = service.recordEvents()
  service.addToBatch(record("meanwhile"))
  await flush
  // Records that are put back stand behind those added during the request.
  expect(targets(service)).toEqual(isKept ? ["meanwhile", "a", "b"] : ["meanwhile"])

  await service.instantRecord(record("instant"))
  expect(targets(service).includes("instant")).toBe(isKept)
})

test("a student's records never go out in the next one's name", async () => {
  // Holds the requests open until the test answers them.
  const answers: ((reply: Reply) => void)[] = []
  const { service, post } = createService(() => new Promise((resolve) => answers.push(resolve)))
  service.setIsAuthenticated("authenticated")
  service.addToBatch(record("on its way"))
  const flush = service.recordEvents()
  service.addToBatch(record("waiting"))
  // Signing out sends "waiting" at once, already on the route without a session, while the first
  // request is still open.
  service.setIsAuthenticated("unauthenticated")
  expect(post).toHaveBeenLastCalledWith("/v4/events/off-session", expect.anything(), undefined)
  // Forgets both posts, so the final check sees later ones alone.
  post.mockClear()
  // A server error would normally put records back; the sign-out in between forbids it for both
  // requests.
  answers.forEach((answer) => answer({ ok: false, problem: "SERVER_ERROR" }))
  await flush
  service.setIsAuthenticated("authenticated")
  await jest.advanceTimersByTimeAsync(4000)
  expect(post).not.toHaveBeenCalled()
})

test("survives a request that throws", async () => {
  const { service } = createService(() => Promise.reject(new Error("Bug")))
  // A thrown error becomes the kind "unknown", which isn't worth another try, so the batch ends
  // empty.
  service.addToBatch(record("a"))
  await service.recordEvents()
  await service.instantRecord(record("b"))
  await service.dispatchUserActionEvent({ action: "share" })
  expect(targets(service)).toEqual([])
})

test("keeps the newest 1,000 records, however often they were put back", async () => {
  const { service } = createService(() => ({ ok: false, problem: "SERVER_ERROR" }))
  // Records 0 to 998 are taken, 999 is added, and the failure puts the others behind it: exactly
  // 1,000, so nothing is dropped yet.
  for (let index = 0; index < 999; index++) service.addToBatch(record(`${index}`))
  const flush = service.recordEvents()
  service.addToBatch(record("999"))
  await flush
  expect(targets(service)[0]).toBe("999")

  // Makes 1,002 records. The two oldest, 0 and 1, stand in the middle of the list and must go, not
  // "999" at its head.
  service.addToBatch([record("1000"), record("1001")])
  const kept = targets(service).map(Number)
  expect(kept).toHaveLength(1000)
  expect(Math.min(...kept)).toBe(2)

  // A stored record counts as older than all others, so in a full batch it is the one to be
  // dropped.
  service.setSelf({ batch: [record("-1")] })
  expect(targets(service).map(Number)).toEqual(kept)
})

test("writes records and actions as the server reads them", async () => {
  const { service, post } = createService()
  await service.instantRecord({
    action: "opn",
    metadata: { tags: ["a"], offer_key: null },
    type: "engagement",
    entities: { offerKey: "o1", rootCompanyKeys: ["c1"] },
  })
  await service.dispatchUserActionEvent({ action: "share" })

  // Compared as text, so the order of the fields and the explicit nulls count as well.
  const event =
    '{"action":"opn","context":null,"element":null,"metadata":{"tags":["a"],"offer_key":null},"target":null,' +
    '"type":"engagement","rootCompanyKeys":["c1"],"offerKey":"o1"}'
  expect(post.mock.calls.map(([path, body, config]) => [path, JSON.stringify(body), config])).toEqual([
    ["/v4/events/off-session", `{"events":[${event}]}`, { timeout: 2000 }],
    ["/v3/user-action", '{"action":"share","targetKey":null,"metadata":null}', undefined],
  ])
})

test("stores what is there, and no more", () => {
  const { service } = createService()
  service.addToBatch({ type: "load", context: null })
  // Fields without a value vanish from the JSON, while null stays.
  expect(JSON.stringify(getSnapshot(service))).toBe(
    '{"authStatus":"pending","batch":[{"type":"load","context":null,"metadata":null}]}',
  )
})
