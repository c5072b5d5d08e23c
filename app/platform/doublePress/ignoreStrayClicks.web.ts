let firstTarget: Element | undefined

const isOutOfReach = (target: Element, place: Element) =>
  !target.isConnected || !(target.closest("[tabindex], a") ?? target).contains(place)

const ignoreStrayClick = (event: MouseEvent) => {
  if (!(event.target instanceof Element)) return
  if (event.detail > 1 && firstTarget && isOutOfReach(firstTarget, event.target)) {
    event.preventDefault()
    event.stopImmediatePropagation()
  } else {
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
 * The second half of a double click isn't meant for what the first one has uncovered or opened, nor to select the
 * words that stand there.
 */
export const ignoreStrayClicks = () => {
  window.addEventListener("click", ignoreStrayClick, { capture: true })
  window.addEventListener("mousedown", leaveTextUnselected)
}
