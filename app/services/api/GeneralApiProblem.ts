import type { HandledResponseError } from "./ResponseError"

export type ClientProblemKind = "bad-request" | "unauthorized" | "forbidden" | "not-found" | "rejected"

/** The ways in which a request fails. The temporary ones are worth trying again. */
export type GeneralApiProblem =
  | { kind: "cannot-connect"; temporary: true }
  | { kind: "timeout"; temporary: true }
  | { kind: "unknown"; temporary: true }
  | { kind: "server"; error: string; isRefusal?: true }
  | { kind: "api-error"; error: HandledResponseError }
  | { kind: ClientProblemKind; error: string }
  | { kind: "cancelled" }

/** The answer came, and could not be read. */
export type BadData = { kind: "bad-data"; error: unknown }
