import { BackHandler } from "react-native"

/** Stands in for Android's back button: the listener that came last is asked first. */
export const installBackButton = () => {
  const listeners: (() => boolean | null | undefined)[] = []
  jest.spyOn(BackHandler, "addEventListener").mockImplementation((_, listener) => {
    const answer = () => listener({} as never)
    listeners.unshift(answer)
    return { remove: () => void listeners.splice(listeners.indexOf(answer), 1) }
  })
  /** Tells whether the press was handled; the system leaves the app when it wasn't. */
  return () => listeners.some((listener) => listener())
}
