/** Browsers count the clicks in one place themselves. */
export const isSecondPress = () => {
  const { event } = window
  return event instanceof MouseEvent && event.detail > 1
}
