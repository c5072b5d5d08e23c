import type { PlayedRequest } from "./openBackend"

export type Reply = { status: number; body: string }
export type Send = (request: PlayedRequest) => Promise<Reply>

export const troubles = {
  refused: "is refused",
  late: "is answered late",
  lost: "is carried out, but its answer gets lost",
  failed: "is carried out, and then the server fails",
  hanging: "is carried out, but never answered",
  stuck: "hangs on its way",
  gone: "never arrives",
}
export type Trouble = keyof typeof troubles

const never = () => new Promise<never>(() => {})

export const breakConnection = () => {
  throw Object.assign(new Error("The connection broke"), { code: "ERR_NETWORK" })
}

type Way = {
  trouble: Trouble | undefined
  /** How long the request takes to the backend, and the answer back. */
  travel: () => Promise<unknown>
  travelBack: () => Promise<unknown>
  answer: Send
  refusal: number
}

/** Takes a request to the backend, and brings its answer, as far as the trouble on the way lets it. */
export const carry = async (
  request: PlayedRequest,
  { trouble, travel, travelBack, answer, refusal }: Way,
): Promise<Reply> => {
  await travel()
  if (trouble === "refused") return { status: refusal, body: "" }
  if (trouble === "gone") return breakConnection()
  if (trouble === "stuck") return never()

  const reply = await answer(request)
  if (trouble === "hanging") return never()
  await travelBack()
  if (trouble === "lost") return breakConnection()
  return trouble === "failed" ? { status: 500, body: "" } : reply
}
