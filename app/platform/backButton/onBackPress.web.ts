import type { Unsubscribe } from "../Unsubscribe"

type Listener = () => boolean

/** The one that came last is asked first. */
const listeners: Listener[] = []
let isBackPress = false
let isReturning = false

/** Going back from the app's own buttons moves through the page's addresses too, but is no press. */
const recognisePress = ({ navigationType, userInitiated, destination }: NavigateEvent) => {
  const place = window.navigation.currentEntry?.index ?? 0
  isBackPress = navigationType === "traverse" && userInitiated && destination.index < place
}

/**
 * The browser has gone back by now. The page returns before the listeners are asked: one that goes back itself would
 * otherwise move the page at the same time, and one of the two moves would get lost.
 */
const answerPress = (event: PopStateEvent) => {
  if (isReturning) {
    isReturning = false
    event.stopImmediatePropagation()
    if (!listeners.some((listener) => listener())) window.history.back()
  } else if (isBackPress && listeners.length > 0) {
    isReturning = true
    event.stopImmediatePropagation()
    window.history.forward()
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
