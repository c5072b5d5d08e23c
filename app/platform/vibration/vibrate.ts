import { Vibration } from "react-native"

import { DEVICE_PLATFORM } from "../device/device"

/** An iPhone's buzzes all last 400 ms. It is told how long after the start of one the next one begins. */
const IPHONE_INTERVAL = 500

/** Buzzes and pauses in turn, in milliseconds. */
export const vibrate = (pulses: [buzz: number, ...pausesAndBuzzes: number[]]) => {
  if (pulses.length === 1) return Vibration.vibrate(pulses[0])
  const pauses = pulses.filter((_, index) => index % 2 === 1)
  Vibration.vibrate(DEVICE_PLATFORM === "ios" ? [0, ...pauses.map(() => IPHONE_INTERVAL)] : [0, ...pulses])
}
