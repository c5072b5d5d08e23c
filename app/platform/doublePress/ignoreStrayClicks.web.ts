let firstTarget: Node | undefined

const ignoreStrayClick = (event: MouseEvent) => {
  if (event.detail > 1 && firstTarget && !firstTarget.isConnected) {
    event.preventDefault()
    event.stopImmediatePropagation()
  } else if (event.target instanceof Node) {
    firstTarget = event.target
  }
}

/** The second half of a double click isn't meant for what the first one has uncovered. */
export const ignoreStrayClicks = () => {
  window.addEventListener("click", ignoreStrayClick, { capture: true })
}
