import { createOpenAnswers } from "./createOpenAnswers"
import { openChanges } from "./openChanges"

const openPresses = createOpenAnswers()
let answeredPresses = 0
let knownPresses = Infinity

/** Tells which presses a reply can know of: one that was asked for earlier must not undo them. */
export const pressClock = {
  open(answer: Promise<unknown>) {
    openPresses.add(answer)
    openChanges.add(answer)
  },
  /** Ends when the server has answered all presses so far. */
  allAnswered: openPresses.allAnswered,
  countAnswer: () => ++answeredPresses,
  /** To be called when a request leaves. The result takes its reply in. */
  startRequest() {
    const known = answeredPresses
    return (takeIn: () => void) => {
      knownPresses = known
      try {
        takeIn()
      } finally {
        knownPresses = Infinity
      }
    }
  },
  /** Whether the reply that is being taken in was asked for before the server had answered a press. */
  isBefore: (press: number) => knownPresses < press,
  /** Whether the reply that is being taken in counts all presses. */
  isUpToDate: () => openPresses.isEmpty() && knownPresses >= answeredPresses,
}
