import type { ApiResponse } from "apisauce"

import { crashReporter } from "@/platform/crashReporter/crashReporter"

import { isResponseError } from "./ResponseError"

/** The error text of a failed answer, or "BAD_ERROR" for an error in a form that the app doesn't know. */
export const extractError = ({ data, config, originalError }: ApiResponse<unknown>): string => {
  const error = (data as { error?: unknown } | null | undefined)?.error
  if (typeof error === "string") return error
  if (error instanceof Error || isResponseError(error)) return error.message

  const endpoint = `${config?.method ?? '"unknown method"'} ${config?.url ?? '"unknown url"'}`
  // The client's error also holds the whole request, bearer token included: only its words are reported.
  const cause = [originalError?.name, originalError?.code, originalError?.message].filter(Boolean).join(" ")
  crashReporter.reportError(
    new Error('"error" is of an unexpected format'),
    `BAD_ERROR from endpoint '${endpoint}' with original error: ${cause}`,
  )
  return "BAD_ERROR"
}
