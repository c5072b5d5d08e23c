import { createChoice } from "./createChoice"

/**
 * A field of a record that the user switches with a press, such as "saved". `isOn` reads it, `flip` is the
 * action that changes it here. `sendToggles` takes it to the server.
 */
export const createToggle = (isOn: () => boolean, flip: () => void) => {
  const choice = createChoice(isOn, () => !isOn(), flip)
  return {
    ...choice,
    /** What the field becomes when a record comes in: one from before the press doesn't undo it. */
    keep: (received: boolean) => (choice.isAhead() ? isOn() : received),
  }
}

export type Toggle = ReturnType<typeof createToggle>
