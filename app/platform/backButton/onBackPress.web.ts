import type { Unsubscribe } from "../Unsubscribe"
import { browserPlaces } from "./browserPlaces"

type Listener = () => boolean

/** The one that came last is asked first. */
const listeners: Listener[] = []
/** How far the press went that is being answered: a long one lets people choose. */
let heldSteps = 0

/**
 * The browser has gone back by now. The page returns before the listeners are asked: one that goes back itself would
 * otherwise move the page at the same time, and one of the two moves would get lost.
 */
const answerPress = (event: PopStateEvent) => {
  const { current = browserPlaces.shown, shown, target } = browserPlaces
  browserPlaces.target = undefined
  const isPress = current !== target

  if (!isPress && heldSteps > 0) {
    const steps = heldSteps
    heldSteps = 0
    event.stopImmediatePropagation()
    if (!listeners.some((listener) => listener())) window.history.go(-steps)
  } else if (isPress && current < shown && listeners.length > 0) {
    heldSteps = shown - current
    event.stopImmediatePropagation()
    window.history.go(heldSteps)
  } else {
    heldSteps = 0
    browserPlaces.shown = current
  }
}

/** The window asks its listeners in the order in which they came: call this before the navigation container mounts. */
export const followBackPresses = () => {
  browserPlaces.shown = browserPlaces.current ?? 0
  window.addEventListener("popstate", answerPress)
}

/** Listens to the browser's back button. A listener that gives `true` has handled the press. */
export const onBackPress = (listener: Listener): Unsubscribe => {
  const entry = () => listener()
  listeners.unshift(entry)
  return () => void listeners.splice(listeners.indexOf(entry), 1)
}
