let firstTarget: Node | undefined

const ignoreStrayClick = (event: MouseEvent) => {
  if (event.detail > 1 && firstTarget && !firstTarget.isConnected) {
    event.preventDefault()
    event.stopImmediatePropagation()
  } else if (event.target instanceof Node) {
    firstTarget = event.target
  }
}

const isSelectable = (element: Element) =>
  element.matches("input, textarea") || getComputedStyle(element).userSelect === "text"

/** Dragging still selects any text. */
const leaveTextUnselected = (event: MouseEvent) => {
  if (event.detail > 1 && event.target instanceof Element && !isSelectable(event.target))
    event.preventDefault()
}

/**
 * The second half of a double click isn't meant for what the first one has uncovered, nor to select the words that
 * stand there.
 */
export const ignoreStrayClicks = () => {
  window.addEventListener("click", ignoreStrayClick, { capture: true })
  window.addEventListener("mousedown", leaveTextUnselected)
}
