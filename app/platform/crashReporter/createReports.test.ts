/*
 * Checks that secrets stay out of reports, both in what the app passes on and in what the library
 * notes by itself. Mocked library functions catch the output of `createReports`, while the masks
 * are called directly. The mocks are shared between tests, so those that use them look at the last
 * call only.
 */
import { createReports } from "./createReports"
import { maskBreadcrumb, maskReport } from "./maskReport"

const library = {
  addBreadcrumb: jest.fn(),
  captureException: jest.fn(),
  captureMessage: jest.fn(),
  setContext: jest.fn(),
  setUser: jest.fn(),
}
const reports = createReports(library)

test("of a failure that is no error, only its name, message and code leave the app", () => {
  // A plain object rather than an `Error`, so `toError` has to build a new one and leave `config`
  // behind.
  const failure = {
    name: "AxiosError",
    message: "Request failed",
    code: "ERR_BAD_REQUEST",
    config: { headers: { Authorization: "Bearer secret-token" }, data: "secret-token" },
  }
  reports.reportError(failure, "On sign-in", { body: { personalNumber: "secret-token" } })

  const [error, { extra }] = library.captureException.mock.lastCall
  expect(error).toBeInstanceOf(Error)
  expect(error).toMatchObject({ name: "AxiosError", message: "Request failed" })
  // The masked number comes out as `true`: the report still tells that a value was given, but not
  // which.
  expect(extra).toEqual({ code: "ERR_BAD_REQUEST", message: "On sign-in", body: { personalNumber: true } })
  // Spreading the error brings its own fields into the search, in case `config` had been copied
  // onto it.
  expect(JSON.stringify([{ ...error }, extra])).not.toContain("secret-token")
})

test.each([undefined, null, "gone", 404])("%s can be reported too", (thrown) => {
  reports.reportError(thrown)
  // What is no object becomes its own message: `null` gives "null" and 404 gives "404".
  expect(library.captureException.mock.lastCall[0].message).toBe(String(thrown))
})

test("what the library notes by itself holds no secrets either", () => {
  const breadcrumb = maskBreadcrumb({
    message: "Opening link url: https://app.kivo.example/ticketScanner/party/secret-session",
    data: { to: "/ticketScanner/party/secret-session", headers: { "x-scan-session-id": "secret-session" } },
  })
  expect(JSON.stringify(breadcrumb)).not.toContain("secret-session")
})

test("the message of an error holds no secret of an address that didn't open", () => {
  // Only the value after `dc_rdid=` gets replaced; the rest of the address stays readable.
  const value = "Unable to open URL: https://ads.example/click;dc_rdid=e9228286;dc_tdv=1"
  const report = maskReport({ exception: { values: [{ type: "Error", value }] } })
  expect(report.exception.values[0]).toEqual({ type: "Error", value: value.replace("e9228286", "***") })
})
