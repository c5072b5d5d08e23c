import { pressClock } from "./pressClock"

/**
 * A field of a record that the user switches with a press, such as "saved". `isOn` reads it, `flip` is the
 * action that changes it here. `sendToggles` takes it to the server.
 */
export const createToggle = (isOn: () => boolean, flip: () => void) => {
  let latestPress = 0
  let isOpen = false
  let isOnAtServer = false
  let isServerCertain = false
  let lastAnswer = 0

  return {
    /** Ends when the server has answered all presses so far. */
    answered: Promise.resolve() as Promise<unknown>,
    /** Notes a press whose change already shows. */
    press() {
      const hasToWait = isOpen
      if (!isOpen) {
        isOpen = true
        isOnAtServer = !isOn()
        isServerCertain = false
      }
      const press = ++latestPress
      return {
        hasToWait,
        isReplaced: () => press !== latestPress,
        isDone: (wish: boolean) => isServerCertain && isOnAtServer === wish,
        end(wish: boolean, isAccepted: boolean) {
          if (isAccepted) isOnAtServer = wish
          // A refusal may also be an answer that was lost on its way.
          isServerCertain = isAccepted
          lastAnswer = pressClock.countAnswer()
          if (press !== latestPress) return
          isOpen = false
          if (isOn() !== isOnAtServer) flip()
        },
      }
    },
    /** What the field becomes when a record comes in: one from before the press doesn't undo it. */
    keep: (received: boolean) => (isOpen || pressClock.isBefore(lastAnswer) ? isOn() : received),
  }
}

export type Toggle = ReturnType<typeof createToggle>
