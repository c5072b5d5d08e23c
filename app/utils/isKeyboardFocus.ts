/** Screen readers on phones bring what they focus into view by themselves. */
export const isKeyboardFocus = (_event: object) => false
