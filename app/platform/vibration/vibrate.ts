import { Vibration } from "react-native"

/** Buzzes and pauses in turn, in milliseconds. An iPhone's buzzes all have the same length. */
export const vibrate = (pulses: [buzz: number, ...pausesAndBuzzes: number[]]) =>
  Vibration.vibrate(pulses.length === 1 ? pulses[0] : [0, ...pulses])
