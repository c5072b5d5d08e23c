/*
 * Sorts the failed results of request functions and draws from them what callers need: a code with
 * metadata, a message, or an Error to report. A result counts as a client or server problem only
 * if its kind fits and its error is readable. Other results give no ApiError, and their message is
 * just their kind.
 */
import { maskSecrets } from "@/utils/secrets"

import type { GeneralApiProblem } from "./GeneralApiProblem"
import { type HandledResponseError, isHandledResponseError } from "./ResponseError"

/** What a store keeps of a failure for its screen. */
export type ApiError = { code: string; metadata: Record<string, unknown> | null }

/** Any result of a request function. */
type ApiResult = { kind: string }

/**
 * Picked by shape: the members of the union that carry an error.
 */
type ClientProblem = Extract<GeneralApiProblem, { error: unknown }>
type ServerProblem = Extract<GeneralApiProblem, { kind: "server" }>

/**
 * "server" is missing here on purpose of the split: isServerProblem tests for it separately.
 */
export const clientProblemKinds = [
  "api-error",
  "bad-request",
  "unauthorized",
  "forbidden",
  "not-found",
  "rejected",
]

/**
 * Readable means a string or a handled response error. The guards below rely on this when they
 * narrow the type, so loosening it would let other values reach responseErrorMapper.
 */
const hasReadableError = (result: ApiResult) =>
  "error" in result && (typeof result.error === "string" || isHandledResponseError(result.error))

export const isClientProblem = (result: ApiResult): result is Exclude<ClientProblem, ServerProblem> =>
  clientProblemKinds.includes(result.kind) && hasReadableError(result)

export const isServerProblem = (result: ApiResult): result is ServerProblem =>
  result.kind === "server" && hasReadableError(result)

export const isClientOrServerProblem = (result: ApiResult): result is ClientProblem =>
  isClientProblem(result) || isServerProblem(result)

/**
 * The code becomes a string, so that it compares the same way whichever form it came in: 42 gives
 * "42".
 */
export const responseErrorMapper = ({ code, metadata }: HandledResponseError): ApiError => ({
  code: String(code),
  metadata,
})

export const getApiError = (result: ApiResult): ApiError | undefined => {
  if (!isClientOrServerProblem(result)) return undefined
  const { error } = result
  // A string error is itself the code: "sold-out" gives the code "sold-out" and null metadata.
  return typeof error === "string" ? { code: error, metadata: null } : responseErrorMapper(error)
}

export const getErrorCode = (result: ApiResult): string | undefined => getApiError(result)?.code

/**
 * Takes the bare error, not the result around it, and gives undefined for what isn't readable.
 */
export const getErrorMessage = (error: unknown): string | undefined => {
  if (typeof error === "string") return error
  return isHandledResponseError(error) ? error.message : undefined
}

/** The text that reports a failed result. */
export const getApiErrorMessage = (result: ApiResult): string => {
  if (!isClientOrServerProblem(result)) return result.kind
  const { error } = result
  // An object passes maskSecrets before it's serialized, because this text becomes the message of
  // the reported error. The kind goes in front: "not-found" with the error "gone" gives
  // "not-found: gone".
  const text = typeof error === "string" ? error : JSON.stringify(maskSecrets(error))
  return `${result.kind}: ${text}`
}

/** The error that reports a failed result. Its cause is what was thrown as the answer was read, if anything was. */
export const toReportedError = (result: ApiResult): Error => {
  const error = new Error(getApiErrorMessage(result))
  if ("error" in result && result.error instanceof Error) error.cause = result.error
  return error
}
