let firstTarget: Node | undefined

const ignoreStrayClick = (event: MouseEvent) => {
  if (event.detail > 1 && firstTarget && !firstTarget.isConnected) {
    event.preventDefault()
    event.stopImmediatePropagation()
  } else if (event.target instanceof Node) {
    firstTarget = event.target
  }
}

/** Clicks on what takes presses are meant as such, even if its text can be selected. */
const isSelectable = (element: Element) => {
  const { userSelect, cursor } = getComputedStyle(element)
  return element.matches("input, textarea") || (userSelect === "text" && cursor !== "pointer")
}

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
