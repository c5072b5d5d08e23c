/** @jest-environment node */
import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { Time } from "@/utils/Time"

import { fakeEnvironment, heldReply } from "../../helpers/fakeEnvironment"
import { setUpBackendStores } from "../../helpers/setUpBackendStores"
import { logActions } from "../../root-store/actionLog"
import { initialState } from "../../root-store/initialState"
import { RootStoreModel } from "../../root-store/RootStoreModel"
import { MorvellsTicketMembershipModel } from "./MorvellsTicketMembershipModel"

// Jest lifts this call above the imports, so the stores already load with the fixture.
jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)
// The last test reads what `breadcrumb` and `reportError` were called with.
jest.mock("@/platform/crashReporter/crashReporter", () => ({
  crashReporter: {
    breadcrumb: jest.fn(),
    event: jest.fn(),
    reportError: jest.fn(),
    reportWarning: jest.fn(),
    setContext: jest.fn(),
    setUser: jest.fn(),
  },
}))

/**
 * Responders are found by method and path, so these keys must match the request exactly.
 */
const CONSUME = "put /v3/activities/club-night/consume-ticket"
const UNDO = "put /v3/activities/club-night/undo-consume-ticket"

/**
 * The body of a successful scan, in the server's field names: `ticketPurchaseKey` ends up as the
 * ticket's `key`. Fields passed in replace the defaults, and `statusUpdatedAt` is taken anew at
 * each call.
 */
const answer = (fields = {}) => ({
  data: {
    ticketPurchaseKey: "ticket",
    activityTitle: "Club night",
    ticketTypeName: "Entrance",
    claimedAt: "2026-01-01T12:00:00Z",
    status: "successfullyConsumed",
    statusUpdatedAt: Date.now(),
    ticketHolder: { name: "Ada", email: "ada@kivo.test", type: "user" },
    ...fields,
  },
})
/**
 * The code travels in the body of a 400, so `refusal(401)` is another case than a reply whose HTTP
 * status is 401.
 */
const refusal = (code: number) => ({ status: 400, data: { error: { code, message: "", metadata: null } } })

/**
 * The scanner is taken from a whole root store, which carries the fake environment. `responders`
 * is handed back too, so that a test can change a reply between two requests.
 */
const openScanner = (responders: Parameters<typeof fakeEnvironment>[0] = { [CONSUME]: () => answer() }) => {
  const fake = fakeEnvironment(responders)
  const rootStore = RootStoreModel.create(initialState, fake.environment)
  const scanner = rootStore.ticketScannerService
  return { ...fake, rootStore, scanner, scan: () => scanner.consumeTicket("club-night", "ticket") }
}

describe("against the backend", () => {
  const backend = setUpBackendStores()

  test("each scan goes out under its own right, and an undo under that of its scan", async () => {
    const { ticketScannerService: scanner } = await backend.signIn("otto@kivo.test")
    await scanner.consumeTicket("club-night", "ticket-ada-club-1", "sample-door-session")
    expect(scanner.feedbackStatus).toBe("successfullyConsumed")
    const first = scanner.morvellsTicket!
    // Nobody has called `initUndoConsume` yet, so this returns before any request. The list of
    // sent requests below would otherwise have a fifth entry.
    await first.undoConsume()
    first.initUndoConsume()
    // The second call finds the undo pending and returns, so the pair sends one request.
    await Promise.all([first.undoConsume(), first.undoConsume()])
    expect(first.undoConsumeStatus).toBe("done")

    await scanner.consumeTicket("club-night", "ticket-ada-club-1")
    expect(scanner.status).toBe("successfullyConsumed")
    await scanner.consumeTicket("club-night", "ticket-ada-club-1")
    expect(scanner.status).toBe("alreadyConsumed")

    // The ending fits the undo path as well, so the list holds a scan, its undo and two more
    // scans, in that order.
    const sent = (await backend.control.requests()).filter(({ path }) => path.endsWith("consume-ticket"))
    expect(sent.map(({ headers }) => headers["x-scan-session-id"])).toEqual([
      "sample-door-session",
      "sample-door-session",
      undefined,
      undefined,
    ])
  })

  test("without an account, the session alone opens the door", async () => {
    const { ticketScannerService: scanner } = backend.createStores()
    await scanner.consumeTicket("club-night", "ticket-ada-club-1", "sample-door-session")
    expect(scanner.status).toBe("successfullyConsumed")
  })

  test("a scan whose answer is lost isn't sent again", async () => {
    const { ticketScannerService: scanner } = await backend.signIn("otto@kivo.test")
    const path = "/student-app/v3/activities/club-night/consume-ticket"
    // The request reaches the backend, but its answer is dropped. A repeat by the client would
    // show up as a second entry in the list of requests.
    await backend.control.replyWith({ method: "PUT", path, drop: true })
    await scanner.consumeTicket("club-night", "ticket-ada-club-1")
    expect(scanner.feedbackStatus).toBe("consumeTicketError")
    expect(await backend.control.requests(path)).toHaveLength(1)
  })
})

// The rows reach their texts by different ways: a code in the body, the bare status 401, which the
// store turns into code "401", and failures without a listed code. The last two rows are replies
// that arrive but can't be read as a ticket, and they must end as errors too.
test.each([
  ["error.invalid-qr-code", refusal(0)],
  ["error.wrong-event", refusal(1)],
  ["unauthorized", refusal(401)],
  ["unauthorized", { status: 401 }],
  ["error.generic", { status: 403 }],
  ["error.generic", { status: 500 }],
  ["error.generic", answer({ status: "stolen" })],
  ["error.generic", { data: null }],
])("a scan fails with %s", async (name, reply) => {
  const { scanner, scan } = openScanner({ [CONSUME]: () => reply })
  await scan()
  expect(scanner.status).toBe("consumeTicketError")
  expect(scanner.consumeTicketErrorTxs).toEqual({
    titleTx: `ticket-scanner.${name}.title`,
    messageTx: `ticket-scanner.${name}.message`,
  })
})

// With no responder the first scan fails. The second answer dates the use to this very moment, and
// even such closeness in time must not turn "alreadyConsumed" into a success.
test("a ticket used at another door gets nobody in after a scan without an answer", async () => {
  const { scanner, scan, responders } = openScanner({})
  await scan()
  expect(scanner.status).toBe("consumeTicketError")
  responders[CONSUME] = () => answer({ status: "alreadyConsumed", statusUpdatedAt: Date.now() })
  await scan()
  expect(scanner.status).toBe("alreadyConsumed")
})

// Columns: the server's status, the status held, whether an undo is offered, and the text. The
// server's "emailTransferred" is held as "transferred".
test.each([
  ["successfullyConsumed", "successfullyConsumed", true, "Consumed just now"],
  ["alreadyConsumed", "alreadyConsumed", true, "Ticket was consumed 00:01"],
  ["refunded", "refunded", false, "Ticket was refunded 00:01"],
  ["emailTransferred", "transferred", false, "Ticket was transferred 00:01"],
])("a ticket that is %s", async (status, held, isUndoConsumable, text) => {
  // One minute past midnight today is the same day at whatever hour the test runs, so the label
  // shows "00:01" and not a date.
  const statusUpdatedAt = new Date().setHours(0, 1)
  const { scanner, scan } = openScanner({ [CONSUME]: () => answer({ status, statusUpdatedAt }) })
  await scan()
  expect(scanner.morvellsTicket).toMatchObject({
    status: held,
    isUndoConsumable,
    formattedStatusUpdateTimestamp: text,
  })
})

// A null name doesn't fit the holder's model, so the holder is left out and becomes null, while
// the rest of the ticket is kept.
test("a holder without a name is let in all the same", async () => {
  const { scanner, scan } = openScanner({ [CONSUME]: () => answer({ ticketHolder: { name: null } }) })
  await scan()
  expect(scanner.feedbackStatus).toBe("successfullyConsumed")
  expect(scanner.morvellsTicket?.ticketHolder).toBeNull()
})

test("a status of yesterday shows its date", async () => {
  // Today's midnight less a minute is 23:59 yesterday: the day decides between time and date, not
  // the hours passed.
  const yesterday = new Date(new Date().setHours(0, 0, 0, 0) - Time.MINUTE).getTime()
  const { scanner, scan } = openScanner({
    [CONSUME]: () => answer({ status: "refunded", statusUpdatedAt: yesterday }),
  })
  await scan()
  expect(scanner.morvellsTicket!.formattedStatusUpdateTimestamp).toMatch(/refunded \d+ \w{3}, \d\d$/)
})

/**
 * Months count from 0, so 4 is May.
 */
const past = new Date(2020, 4, 3)
const future = new Date(2090, 4, 3)
// An empty label means an active membership: begun, and either without an end or not yet past it.
// In the last row both dates speak against it, and the expiry comes first.
test.each([
  [past, future, ""],
  [past, null, ""],
  [null, null, "The ticket holder has not added this membership to Kivo"],
  [future, null, "Next activation: 3 May, 90"],
  [null, past, "Expired: 3 May, 20"],
  [future, past, "Expired: 3 May, 20\nNext activation: 3 May, 90"],
])("a membership from %s to %s", (validFrom, expiredAt, label) => {
  const membership = { validFrom, expiredAt, membershipTypeName: "Union" }
  expect(MorvellsTicketMembershipModel.create(membership).statusLabel).toBe(label)
})

describe("while the sheet of one scan closes, the next", () => {
  // Plays the overlap in order: the first ticket is shown, its sheet begins to close, the second
  // reply arrives, and only then has the sheet closed. Replies are used up one by one, so a third
  // scan would find none.
  const closeDuring = async (reply: object) => {
    const replies = [answer({ ticketPurchaseKey: "first" }), reply]
    const { scanner, scan } = openScanner({ [CONSUME]: () => replies.shift()! })
    await scan()
    // Notes the first answer's `sessionKey`, which the later reset compares with the ticket then
    // held.
    scanner.setShouldResetMorvellsTicket()
    await scan()
    scanner.resetMorvellsTicket()
    return scanner
  }

  test("answer stays", async () => {
    const scanner = await closeDuring(answer({ ticketPurchaseKey: "second" }))
    expect(scanner.morvellsTicket?.key).toBe("second")
    // The reset did clear the request's status, but the sheet goes by the ticket that stayed.
    expect(scanner.hideFeedbackSheet).toBe(false)
  })

  test("failure is shown", async () => {
    // The refusal leaves the first ticket in place beside the error. The reset then removes that
    // ticket and keeps the error, which `status` can now show.
    const scanner = await closeDuring(refusal(1))
    expect(scanner.status).toBe("consumeTicketError")
    expect(scanner.consumeTicketErrorTxs.titleTx).toBe("ticket-scanner.error.wrong-event.title")
    // No ticket is left beside the error, so this time it counts as seen and is cleared.
    scanner.resetMorvellsTicket()
    expect(scanner.status).toBe("consumeTicketIdle")
  })
})

test("an answer waits for whoever only looked away, and not for the next visitor", async () => {
  const reply = heldReply()
  const { scanner, scan } = openScanner({ [CONSUME]: reply.responder })
  scanner.startVisit("club night")
  const scans = [scan()]
  scanner.resetScanner()
  // The same visitor again changes nothing, so the scan that is out still belongs to the current
  // visit.
  scanner.startVisit("club night")
  expect(scanner.status).toBe("consumeTicketPending")
  reply.send(answer())
  await Promise.all(scans)
  expect(scanner.status).toBe("successfullyConsumed")

  const late = scan()
  // A new visitor raises the visit count, which cuts off the late answer: the status stays idle.
  scanner.startVisit("choir")
  await late
  expect(scanner.status).toBe("consumeTicketIdle")
})

test("a failed undo can be tried again, and one that is out can't be given up", async () => {
  const reply = heldReply()
  const { responders, scanner, scan } = openScanner({ [CONSUME]: () => answer(), [UNDO]: reply.responder })
  await scan()
  const ticket = scanner.morvellsTicket!
  ticket.initUndoConsume()
  // "initiated" still keeps the sheet open; any later state of the undo hides it.
  expect(scanner.hideFeedbackSheet).toBe(false)

  const undo = ticket.undoConsume()
  // Has no effect while the request is out.
  ticket.resetUndoConsume()
  expect(ticket.undoConsumeStatus).toBe("pending")
  reply.send({ status: 500 })
  await undo
  // `undoingConsume` survives the failure, so the retry below needs no second `initUndoConsume`.
  expect(ticket).toMatchObject({ undoConsumeStatus: "error", undoingConsume: true })

  responders[UNDO] = () => ({})
  await ticket.undoConsume()
  expect(ticket).toMatchObject({ undoConsumeStatus: "done", undoingConsume: false })
  expect(scanner.hideFeedbackSheet).toBe(true)
})

test("neither a session nor a holder gets into breadcrumbs and reports", async () => {
  // A ticket type of null doesn't fit the model, which forces the path on which an error is
  // reported.
  const { rootStore, scanner } = openScanner({ [CONSUME]: () => answer({ ticketTypeName: null }) })
  logActions(rootStore)
  // The scanned code itself contains the session, so it has to be masked before it is recorded.
  const link = "https://kivo.example/ticketScanner/club-night/door-session"
  await scanner.consumeTicket("club-night", link, "door-session")
  expect(scanner.status).toBe("consumeTicketError")

  const { breadcrumb, reportError } = jest.mocked(crashReporter)
  // An `Error` turns into "{}" in JSON, which would hide its message, hence `String` first.
  const traces = [...breadcrumb.mock.calls, ...reportError.mock.calls.map(String)]
  // Without this line the next one would also pass if nothing had been recorded.
  expect(JSON.stringify(traces)).toContain("scan_to_consume_ticket")
  expect(JSON.stringify(traces)).not.toMatch(/door-session|ada@kivo/)
})
