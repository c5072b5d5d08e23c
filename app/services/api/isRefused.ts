import { clientProblemKinds } from "./apiErrors"

/** The server has read the request and won't do it: sending the same again is of no use. */
export const isRefused = ({ kind }: { kind: string }) =>
  // That one may succeed after a new sign-in.
  kind !== "unauthorized" && clientProblemKinds.includes(kind)
