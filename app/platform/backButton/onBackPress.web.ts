import type { Unsubscribe } from "../Unsubscribe"

type Listener = () => boolean

/** The one that came last is asked first. */
const listeners: Listener[] = []
/** A long press lets people choose how far to go back. */
let stepsBack = 0
/** Those of the press that is being answered. */
let heldSteps = 0

/** Going back from the app's own buttons moves through the page's addresses too, but is no press. */
const recognisePress = ({ navigationType, userInitiated, destination }: NavigateEvent) => {
  const place = window.navigation.currentEntry?.index ?? 0
  stepsBack = navigationType === "traverse" && userInitiated ? place - destination.index : 0
}

/**
 * The browser has gone back by now. The page returns before the listeners are asked: one that goes back itself would
 * otherwise move the page at the same time, and one of the two moves would get lost.
 */
const answerPress = (event: PopStateEvent) => {
  if (heldSteps > 0) {
    const steps = heldSteps
    heldSteps = 0
    event.stopImmediatePropagation()
    if (!listeners.some((listener) => listener())) window.history.go(-steps)
  } else if (stepsBack > 0 && listeners.length > 0) {
    heldSteps = stepsBack
    event.stopImmediatePropagation()
    window.history.go(stepsBack)
  }
}

/** The window asks its listeners in the order in which they came: call this before the navigation container mounts. */
export const followBackPresses = () => {
  // Browsers without the navigation events leave all presses to the container.
  window.navigation?.addEventListener("navigate", recognisePress)
  window.addEventListener("popstate", answerPress)
}

/** Listens to the browser's back button. A listener that gives `true` has handled the press. */
export const onBackPress = (listener: Listener): Unsubscribe => {
  const entry = () => listener()
  listeners.unshift(entry)
  return () => void listeners.splice(listeners.indexOf(entry), 1)
}
