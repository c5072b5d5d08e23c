/*
 * Checks how failed responses become the app's problems, and what code, text and metadata can be
 * read from them afterwards. Made-up responses go through getApiProblem with the real
 * extractError, and the helpers of apiErrors read the result. The crash reporter is a mock that
 * the tests share, so its calls are cleared before each.
 */
import type { ApiResponse } from "apisauce"

import { crashReporter } from "@/platform/crashReporter/crashReporter"

import { getApiError, getApiErrorMessage, getErrorCode, getErrorMessage } from "./apiErrors"
import { getApiProblem } from "./getApiProblem"

jest.mock("@/platform/crashReporter/crashReporter", () => ({ crashReporter: { reportError: jest.fn() } }))

const failure = (problem: string, status?: number, data?: unknown) =>
  ({ ok: false, problem, status, data, config: { method: "get", url: "/v4/thing" } }) as ApiResponse<unknown>

/**
 * The code makes this error a handled one, which is kept whole; of the next, whose code is null,
 * only the message remains.
 */
const handled = { code: 1, message: "Sold out", metadata: { left: 0 } }
const unhandled = { code: null, message: "Wrong date", metadata: null }

beforeEach(() => jest.clearAllMocks())

// The columns are the failure class, the status, the answer's error, the expected problem and the
// code that getErrorCode finds in it. A handled error wins over its status: with 401 it gives
// "api-error" and the code "1", a text although the number 1 was sent. 503 counts as a refusal,
// 500 doesn't, and 429 falls back to "rejected".
test.each([
  ["CONNECTION_ERROR", undefined, undefined, { kind: "cannot-connect", temporary: true }, undefined],
  ["NETWORK_ERROR", undefined, undefined, { kind: "cannot-connect", temporary: true }, undefined],
  ["TIMEOUT_ERROR", undefined, undefined, { kind: "timeout", temporary: true }, undefined],
  ["UNKNOWN_ERROR", undefined, undefined, { kind: "unknown", temporary: true }, undefined],
  ["CANCEL_ERROR", undefined, undefined, { kind: "cancelled" }, undefined],
  ["SERVER_ERROR", 500, "Down", { kind: "server", error: "Down" }, "Down"],
  ["SERVER_ERROR", 503, "Closed", { kind: "server", error: "Closed", isRefusal: true }, "Closed"],
  ["CLIENT_ERROR", 400, unhandled, { kind: "bad-request", error: "Wrong date" }, "Wrong date"],
  ["CLIENT_ERROR", 401, "Who?", { kind: "unauthorized", error: "Who?" }, "Who?"],
  ["CLIENT_ERROR", 401, handled, { kind: "api-error", error: handled }, "1"],
  ["CLIENT_ERROR", 403, "No", { kind: "forbidden", error: "No" }, "No"],
  ["CLIENT_ERROR", 404, "Gone", { kind: "not-found", error: "Gone" }, "Gone"],
  ["CLIENT_ERROR", 429, "Slow down", { kind: "rejected", error: "Slow down" }, "Slow down"],
])("%s %s with the error %j", (problem, status, error, expected, code) => {
  const result = getApiProblem(failure(problem, status, { error }))
  expect(result).toEqual(expected)
  expect(getErrorCode(result)).toBe(code)
  // All these errors have a known form or aren't read at all, so extractError has nothing to
  // report.
  expect(crashReporter.reportError).not.toHaveBeenCalled()
})

test.each(["<html>Bad gateway</html>", { error: null }, { error: { code: "1" } }, null, undefined])(
  "an answer in an unknown form is reported, without its request: %j",
  (data) => {
    const response = failure("SERVER_ERROR", 500, data)
    // This error carries the request with its token; the exact comparison of the calls below
    // proves that none of it gets into the report.
    response.originalError = Object.assign(new Error("Request failed"), {
      code: "ERR_BAD_RESPONSE",
      config: { headers: { Authorization: "Bearer the-token" } },
    }) as typeof response.originalError

    expect(getApiProblem(response)).toEqual({ kind: "server", error: "BAD_ERROR" })
    expect(jest.mocked(crashReporter.reportError).mock.calls).toEqual([
      [
        new Error('"error" is of an unexpected format'),
        "BAD_ERROR from endpoint 'get /v4/thing' with original error: Error ERR_BAD_RESPONSE Request failed",
      ],
    ])
  },
)

test("a failure class that can't be is a programming error", () => {
  expect(() => getApiProblem(failure("ODD"))).toThrow("ODD")
})

test("what a store keeps and reports of a failure", () => {
  expect(getApiError({ kind: "api-error", error: handled } as never)).toEqual({
    code: "1",
    metadata: { left: 0 },
  })
  // A plain Error yields neither a code with metadata nor a message, unlike the handled one.
  expect(getApiError({ kind: "bad-data", error: new Error("x") } as never)).toBeUndefined()
  expect(getErrorMessage(handled)).toBe("Sold out")
  expect(getErrorMessage(new Error("x"))).toBeUndefined()
  expect(getApiErrorMessage({ kind: "timeout" })).toBe("timeout")
  expect(getApiErrorMessage({ kind: "not-found", error: "Gone" } as never)).toBe("not-found: Gone")
  expect(getApiErrorMessage({ kind: "api-error", error: handled } as never)).toContain("Sold out")
})
