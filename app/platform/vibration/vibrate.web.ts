/** Browsers begin a pattern with a buzz, phones with a pause. Many can't vibrate at all. */
export const vibrate = (pulses: [buzz: number, ...pausesAndBuzzes: number[]]) => {
  navigator.vibrate?.(pulses)
}
