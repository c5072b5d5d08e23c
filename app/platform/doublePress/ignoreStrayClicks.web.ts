let firstTarget: Node | undefined

/** The second half of a double click isn't meant for what the first one has uncovered. */
const ignoreStrayClick = (event: MouseEvent) => {
  if (event.detail > 1 && firstTarget && !firstTarget.isConnected) {
    event.preventDefault()
    event.stopImmediatePropagation()
  } else if (event.target instanceof Node) {
    firstTarget = event.target
  }
}

window.addEventListener("click", ignoreStrayClick, { capture: true })
