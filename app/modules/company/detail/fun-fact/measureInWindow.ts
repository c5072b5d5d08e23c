import type { View } from "react-native"

/** Where a view stands on the screen, or null when it doesn't answer in time. */
export const measureInWindow = (view: View | null, timeout: number) =>
  new Promise<{ left: number; top: number; width: number; height: number } | null>((resolve) => {
    setTimeout(() => resolve(null), timeout)
    view?.measureInWindow((left, top, width, height) => resolve({ left, top, width, height }))
  })
