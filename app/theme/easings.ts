// Worklets, so that animations can run them on the interface's own thread.

export const easeOutCubic = (progress: number) => {
  "worklet"
  return 1 - (1 - progress) ** 3
}

export const easeInOutSine = (progress: number) => {
  "worklet"
  return (1 - Math.cos(Math.PI * progress)) / 2
}

export const easeInCubic = (progress: number) => {
  "worklet"
  return progress ** 3
}

export const easeOutSine = (progress: number) => {
  "worklet"
  return Math.sin((Math.PI * progress) / 2)
}

export const easeInCirc = (progress: number) => {
  "worklet"
  return 1 - Math.sqrt(1 - progress ** 2)
}
