/** Presses on the map come from its own events; callers read no more of them than this. */
export const createPressEvent = <Event extends { nativeEvent: object }>(nativeEvent: Event["nativeEvent"]) =>
  ({ nativeEvent, stopPropagation: () => {}, preventDefault: () => {} }) as unknown as Event
