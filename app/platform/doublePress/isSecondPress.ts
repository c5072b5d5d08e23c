const DOUBLE_PRESS_TIME = 300

let lastPress = 0

/** Whether a press that opens something is the second half of a double press, which may land on what just opened. */
export const isSecondPress = () => {
  const isSecond = Date.now() - lastPress < DOUBLE_PRESS_TIME
  lastPress = Date.now()
  return isSecond
}
