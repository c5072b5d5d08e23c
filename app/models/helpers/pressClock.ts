import { createOpenAnswers } from "./createOpenAnswers"
import { openChanges } from "./openChanges"

const openPresses = createOpenAnswers()
/** Goes on with each request that leaves and each press that is answered. */
let time = 0
let lastAnswer = 0
/** When the request left whose reply is being taken in. */
let requestTime = Infinity

/** Tells which presses a reply can know of: one that was asked for earlier must not undo them. */
export const pressClock = {
  open(answer: Promise<unknown>) {
    openPresses.add(answer)
    openChanges.add(answer)
  },
  /** Ends when the server has answered all presses so far. */
  allAnswered: openPresses.allAnswered,
  countAnswer: () => (lastAnswer = ++time),
  /** To be called when a request leaves. The result takes its reply in. */
  startRequest() {
    const start = ++time
    return (takeIn: () => void) => {
      requestTime = start
      try {
        takeIn()
      } finally {
        requestTime = Infinity
      }
    }
  },
  /** Whether the reply that is being taken in was asked for before the server had answered a press. */
  isBefore: (press: number) => requestTime < press,
  /** For `isBefore` of later replies: how much the one that is being taken in knows. */
  getKnown: () => Math.min(requestTime, time),
  /** Whether the reply that is being taken in counts all presses. */
  isUpToDate: () => openPresses.isEmpty() && requestTime >= lastAnswer,
}
