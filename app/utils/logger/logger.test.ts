/*
 * Checks how the logger spreads one happening over its receivers: breadcrumbs, analytics and the
 * event service. The service is replaced by mocks, while the crash reporter and `logEvent` are
 * spied on and silenced, so each test can compare what each of them was told. Names, derived types
 * and overriding fields are pinned first, then waiting, loads and user actions, and at the end
 * what happens to failures.
 */
import { crashReporter } from "@/platform/crashReporter/crashReporter"

import { logger } from "./logger"

// `instantRecord` takes 5 ms, so a logger that didn't wait for it would be noticed.
jest.mock("./logger-service/loggerService", () => ({
  loggerService: {
    addToBatch: jest.fn(),
    instantRecord: jest.fn(() => new Promise((resolve) => setTimeout(resolve, 5))),
    dispatchUserActionEvent: jest.fn(),
  },
}))

const { loggerService } = logger
const breadcrumb = jest.spyOn(crashReporter, "breadcrumb").mockReturnValue()
const reportError = jest.spyOn(crashReporter, "reportError").mockReturnValue()
const logEvent = jest.spyOn(logger.analytics, "logEvent").mockResolvedValue()

// Clears the recorded calls but keeps the silent implementations.
beforeEach(() => jest.clearAllMocks())

test("names a record after what happened, and sorts it by its action", async () => {
  const offer = { target: "offr", context: "offr_tb", entities: { offerKey: "o1" } }
  // The record claims to be an engagement and its metadata has a context of its own. Its action
  // "view" and its own context must win for analytics.
  await logger.record({
    ...offer,
    action: "view",
    element: "crd",
    type: "engagement",
    metadata: { index: 2, context: "theirs" },
  })
  await logger.record({ ...offer, action: "opn", element: "btn_icn" })
  await logger.record({ action: "view", element: "scrn" })

  // A view begins with its action, anything else with its element: "view_crd_offr", but
  // "btn_icn_opn_offr". A missing target leaves no trailing underscore.
  expect(logEvent.mock.calls).toEqual([
    ["view_crd_offr", { index: 2, event_type: "impression", context: "offr_tb" }],
    ["btn_icn_opn_offr", { event_type: "engagement", context: "offr_tb" }],
    ["view_scrn", { event_type: "impression", context: undefined }],
  ])
  expect(breadcrumb.mock.calls).toEqual(logEvent.mock.calls)
  // The server's copy keeps the metadata as the caller gave it, with "theirs" in it; only the type
  // is corrected.
  expect(loggerService.addToBatch).toHaveBeenNthCalledWith(1, {
    ...offer,
    action: "view",
    element: "crd",
    type: "impression",
    metadata: { index: 2, context: "theirs" },
  })
})

test("waits for an instant record to leave", async () => {
  let hasLeft = false
  const record = logger.record({ action: "opn", element: "lnk" }, true).then(() => (hasLeft = true))
  // Lets pending microtasks run, which is too short for the 5 ms timer.
  await null
  expect(hasLeft).toBe(false)
  await record
  expect(loggerService.instantRecord).toHaveBeenCalledWith({
    action: "opn",
    element: "lnk",
    type: "engagement",
  })
  // An instant record must not be sent a second time with the batch.
  expect(loggerService.addToBatch).not.toHaveBeenCalled()
})

test("tells the server alone of loads", () => {
  logger.recordLoad({ action: "initial", element: "full", target: "offr" })
  expect(loggerService.addToBatch).toHaveBeenCalledWith({
    type: "load",
    action: "initial",
    element: "full",
    target: "offr",
  })
  expect(breadcrumb).not.toHaveBeenCalled()
  expect(logEvent).not.toHaveBeenCalled()
})

test("tells analytics and the server of user actions", () => {
  logger.recordUserAction("follow_department", "d1", { index: 1 })
  // Analytics gets the target key among the parameters, the server as a field beside the metadata.
  expect(logEvent).toHaveBeenCalledWith("follow_department", { index: 1, target_key: "d1" })
  expect(loggerService.dispatchUserActionEvent).toHaveBeenCalledWith({
    action: "follow_department",
    targetKey: "d1",
    metadata: { index: 1 },
  })
})

test("tells what was thrown as an answer was read", () => {
  const problem = { kind: "bad-data", error: new TypeError("GET v5/offers: dto.name is null") }
  logger.apiError(problem)
  // The report is titled with the kind of problem, and the error first thrown remains as its
  // cause.
  expect(reportError.mock.lastCall![0]).toMatchObject({ message: "bad-data", cause: problem.error })
})

test("reports every failed request, and keeps to itself what fails on the way", async () => {
  // Even a cancelled request is reported.
  logger.apiError({ kind: "cancelled" })
  jest.mocked(loggerService.addToBatch).mockImplementationOnce(() => {
    throw new Error("No such record")
  })
  // The mock throws as the batch might at an unfit record; awaiting here would fail the test if
  // the error got through.
  await logger.record({ action: "opn" })
  expect(reportError.mock.calls).toEqual([[new Error("cancelled")], [new Error("No such record")]])
})
