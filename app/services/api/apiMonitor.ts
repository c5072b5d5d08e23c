/*
 * Turns each finished call into one breadcrumb of labelled lines for the crash reporter.
 * describeStatus adds the problem and the body if the call failed. Of the bearer token it notes
 * only whether there was one.
 */
import type { ApiResponse } from "apisauce"

import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { maskSecrets } from "@/utils/secrets"

const NONE = "none"

/** Leaves a breadcrumb about each finished call. The client ignores what fails in here. */
export const apiMonitor = (response: ApiResponse<unknown>) => {
  // A call can end without an answer, so config and headers are read as optional below.
  const { config, headers, duration } = response
  crashReporter.breadcrumb(
    [
      `Request: ${config?.method?.toUpperCase()} ${config?.url}`,
      `Status: ${describeStatus(response)}`,
      `Date: ${headers?.date ?? NONE}`,
      `Duration: ${duration}`,
      `Timeout: ${config?.timeout ?? NONE}`,
      `CTC: ${headers?.["x-cloud-trace-context"] ?? NONE}`,
      `Has bearer token: ${Boolean(config?.headers?.Authorization)}`,
      `Content length: ${headers?.["content-length"] ?? 0}`,
    ].join("\n"),
  )
}

/**
 * A call without a problem shows its status alone. Status 404 with the problem CLIENT_ERROR and
 * the body "gone" gives "404, problem: CLIENT_ERROR" and, on the next line, "Error: gone".
 */
const describeStatus = ({ status, problem, data }: ApiResponse<unknown>) => {
  if (!problem) return status ?? NONE
  const error = data ? `\nError: ${typeof data === "string" ? data : JSON.stringify(maskSecrets(data))}` : ""
  return `${status ?? NONE}, problem: ${problem}${error}`
}
