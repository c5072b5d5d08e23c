/*
 * Builds the reporting methods that the phone and browser editions share, on top of the library
 * functions they are given. Data objects pass through `masked` before the library gets them, and
 * whatever was thrown passes through `toError`.
 */
import { maskSecrets } from "@/utils/secrets"

import type { CrashReporter } from "./contract"
import { codeOf, toError } from "./toError"

type Data = Record<string, unknown>

/** What the reporting library's phone and browser editions have in common. */
type ReportingLibrary = {
  /**
   * Each field is optional since `breadcrumb` sends a message and perhaps data, while `event`
   * sends an id with data and no message.
   */
  addBreadcrumb(crumb: { message?: string; event_id?: string; data?: Data }): void
  captureException(error: unknown, hint: { extra: Data }): unknown
  captureMessage(message: string, level: "warning"): unknown
  setContext(name: string, values: Data): void
  setUser(user: { id: string }): void
}

type Reports = Omit<
  CrashReporter,
  "start" | "crashNatively" | "wrapRoot" | "TouchBoundary" | "registerNavigation"
>

const masked = (data: Data) => maskSecrets(data) as Data

export const createReports = (library: ReportingLibrary): Reports => ({
  // Spreading `undefined` adds nothing, so without data the crumb has no `data` field at all.
  breadcrumb: (message, data) => library.addBreadcrumb({ message, ...(data && { data: masked(data) }) }),

  event: (eventId, data) => library.addBreadcrumb({ event_id: eventId, data: masked(data) }),

  setContext: (name, values) => library.setContext(name, masked(values)),

  setUser: (id) => library.setUser({ id }),

  reportError: (thrown, message, extra) => {
    // Read from what was thrown, since `toError` doesn't carry the code over to an error that it
    // builds.
    const code = codeOf(thrown)
    // Later spreads win: a given message or a found code replaces a field of that name in `extra`.
    // An empty message is left out, but a code of 0 is kept.
    library.captureException(toError(thrown), {
      extra: masked({ ...extra, ...(message && { message }), ...(code !== undefined && { code }) }),
    })
  },

  reportWarning: (message) => {
    library.captureMessage(message, "warning")
  },
})
