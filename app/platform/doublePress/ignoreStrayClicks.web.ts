import { getControl } from "./getControl"
import { followTouches, missesTouch } from "./missesTouch"

let firstTarget: Element | undefined

const isOutOfReach = (target: Element, place: Element) =>
  !target.isConnected || !getControl(target).contains(place)

const ignoreStrayClick = (event: MouseEvent) => {
  if (!(event.target instanceof Element)) return
  const isSecondElsewhere =
    event.detail > 1 && firstTarget !== undefined && isOutOfReach(firstTarget, event.target)
  if (!isSecondElsewhere) firstTarget = event.target
  if (isSecondElsewhere || missesTouch(event)) {
    event.preventDefault()
    event.stopImmediatePropagation()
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
 * words that stand there. Nor is a lifted finger meant for what has opened under it.
 */
export const ignoreStrayClicks = () => {
  followTouches()
  window.addEventListener("click", ignoreStrayClick, { capture: true })
  window.addEventListener("mousedown", leaveTextUnselected)
}
