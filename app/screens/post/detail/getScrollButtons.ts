/** How near an end counts as there. */
const SCROLL_BUTTON_DISPLAY_THRESHOLD = 150
/** Shorter threads, in lengths of the list, are scrolled by hand. */
const LEAST_LENGTH = 1.5
const DIMMED = 0.2

type Place = {
  scrollProgress: number
  containerHeight: number
  contentHeight: number
  isScrolling: boolean
}

/** How visible the buttons to both ends of a thread are. A short one, or one that isn't laid out yet, has none. */
export const getScrollButtons = ({ scrollProgress, containerHeight, contentHeight, isScrolling }: Place) => {
  "worklet"
  if (containerHeight === 0 || contentHeight < LEAST_LENGTH * containerHeight) return undefined
  const hasReachedTop = scrollProgress < SCROLL_BUTTON_DISPLAY_THRESHOLD
  const hasReachedBottom = scrollProgress > contentHeight - containerHeight - SCROLL_BUTTON_DISPLAY_THRESHOLD
  const elsewhere = hasReachedTop || hasReachedBottom || !isScrolling ? 1 : DIMMED
  return { up: hasReachedTop ? 0 : elsewhere, down: hasReachedBottom ? 0 : elsewhere }
}
