import { pressClock } from "./pressClock"

/**
 * A field of a record that the user changes with a press, and the server keeps one value of. `read` gives what it
 * shows, `readBefore` what it showed before the latest press, and `show` is the action that changes it here.
 * `sendToggles` takes it to the server.
 */
export const createChoice = <Value>(
  read: () => Value,
  readBefore: () => Value,
  show: (value: Value) => void,
) => {
  let latestPress = 0
  let isOpen = false
  let valueAtServer: Value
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
        valueAtServer = readBefore()
        isServerCertain = false
      }
      const press = ++latestPress
      return {
        hasToWait,
        isReplaced: () => press !== latestPress,
        isDone: (wish: Value) => isServerCertain && valueAtServer === wish,
        end(wish: Value, isAccepted: boolean) {
          if (isAccepted) valueAtServer = wish
          // A refusal may also be an answer that was lost on its way.
          isServerCertain = isAccepted
          lastAnswer = pressClock.countAnswer()
          if (press !== latestPress) return
          isOpen = false
          if (read() !== valueAtServer) show(valueAtServer)
        },
      }
    },
    /** To be called where something else than a press may change what the server has, and once it is known to. */
    doubt(value = valueAtServer) {
      valueAtServer = value
      isServerCertain = false
    },
    /** Whether the record that comes in is from before the latest press, which it must not undo. */
    isAhead: () => isOpen || pressClock.isBefore(lastAnswer),
  }
}

export type Choice<Value> = ReturnType<typeof createChoice<Value>>
