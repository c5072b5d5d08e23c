/** What the server puts into the `error` field of a failed answer's body. */
export type ResponseError = {
  code: number | null
  message: string
  metadata: Record<string, unknown> | null
}

/** Its code is one that the app can act on; an error with a null code is only a message. */
export type HandledResponseError = ResponseError & { code: number }

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null

export const isResponseError = (value: unknown): value is ResponseError =>
  isObject(value) &&
  (typeof value.code === "number" || value.code === null) &&
  typeof value.message === "string" &&
  typeof value.metadata === "object"

export const isHandledResponseError = (value: unknown): value is HandledResponseError =>
  isResponseError(value) && typeof value.code === "number"
