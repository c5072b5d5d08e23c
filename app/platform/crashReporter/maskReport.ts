/*
 * Masks breadcrumbs and reports on their way into the library's hands. Data objects go through
 * `maskSecrets`, while addresses in fields and in the messages of crumbs and exceptions go through
 * `maskLink`. The functions return copies and leave their input as it was; a part that is absent
 * isn't added.
 */
import { maskLink, maskSecrets } from "@/utils/secrets"

type Data = Record<string, unknown>
type Crumb = { message?: string; data?: Data }
type Report = {
  message?: string
  exception?: { values?: { value?: string }[] }
  extra?: Data
  contexts?: Record<string, Data | undefined>
  request?: { url?: string; headers?: Record<string, string>; query_string?: unknown }
}

/**
 * A string in a field of one of these names is masked as an address as well, such as `to:
 * "/ticketScanner/party/secret-session"`. Only the top level of the data is searched for them.
 */
const LINKS = ["url", "from", "to"]

const maskData = (data: Data | undefined) =>
  data &&
  Object.fromEntries(
    Object.entries(maskSecrets(data) as Data).map(([name, value]) => [
      name,
      LINKS.includes(name) && typeof value === "string" ? maskLink(value) : value,
    ]),
  )

/** Also covers the breadcrumbs that the reporter leaves by itself: requests, console lines, page changes. */
export const maskBreadcrumb = <T extends Crumb>(crumb: T): T => ({
  ...crumb,
  ...(crumb.message && { message: maskLink(crumb.message) }),
  ...(crumb.data && { data: maskData(crumb.data) }),
})

/** An address that doesn't open stands in its error's message. */
const maskException = ({ values, ...rest }: NonNullable<Report["exception"]>) => ({
  ...rest,
  values: values?.map((error) => ({ ...error, ...(error.value && { value: maskLink(error.value) }) })),
})

/**
 * The request is built anew instead of spread, so only its masked `url` remains: headers and query
 * string are dropped. A new field of `request` would have to be added here to get through.
 */
export const maskReport = <T extends Report>(report: T): T => ({
  ...report,
  ...(report.exception && { exception: maskException(report.exception) }),
  ...(report.extra && { extra: maskData(report.extra) }),
  ...(report.contexts && { contexts: maskSecrets(report.contexts) }),
  ...(report.request && { request: { url: report.request.url && maskLink(report.request.url) } }),
})
