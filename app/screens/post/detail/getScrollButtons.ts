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

/** How visible the buttons to both ends of a thread are. */
export const getScrollButtons = ({ scrollProgress, containerHeight, contentHeight, isScrolling }: Place) => {
  "worklet"
  if (contentHeight < LEAST_LENGTH * containerHeight) return { up: 0, down: 0 }
  if (scrollProgress < SCROLL_BUTTON_DISPLAY_THRESHOLD) return { up: 0, down: 1 }
  const end = contentHeight - containerHeight
  if (scrollProgress > end - SCROLL_BUTTON_DISPLAY_THRESHOLD) return { up: 1, down: 0 }
  const opacity = isScrolling ? DIMMED : 1
  return { up: opacity, down: opacity }
}
