/** Whether the keyboard, not a press, has moved the focus. */
export const isKeyboardFocus = (event: object) =>
  (event as FocusEvent).target instanceof Element &&
  ((event as FocusEvent).target as Element).matches(":focus-visible")
