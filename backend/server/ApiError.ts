type ErrorBody = string | { code: number | null; message: string; metadata: Record<string, unknown> | null }

/** Ends a request with a reply that the app can read: `{ error: "text" }` or `{ error: { code, ... } }`. */
export class ApiError extends Error {
  constructor(
    readonly statusCode: number,
    readonly error: ErrorBody,
  ) {
    super(typeof error === "string" ? error : error.message)
  }
}

/** An error whose code the app acts on. */
export const handledError = (
  code: number,
  message: string,
  metadata: Record<string, unknown> | null = null,
) => new ApiError(400, { code, message, metadata })

export const notFound = (what: string) => new ApiError(404, `${what} not found`)
