/** Whoever comes back to a screen by the keyboard goes on from what they had left it by, not from the page's top. */
export const installFocusReturn = () => {
  const leftBy = new WeakMap<Node, HTMLElement>()

  const follow = ({ target }: MutationRecord) => {
    const screen = target as HTMLElement
    const { activeElement } = document
    if (screen.ariaHidden === "true") {
      // A field would bring up the on-screen keyboard.
      const canReturn = activeElement instanceof HTMLElement && !activeElement.matches("input, textarea")
      if (canReturn && screen.contains(activeElement)) leftBy.set(screen, activeElement)
    } else if (activeElement === document.body) {
      leftBy.get(screen)?.focus({ preventScroll: true })
      leftBy.delete(screen)
    }
  }
  new MutationObserver((changes) => changes.forEach(follow)).observe(document.body, {
    attributeFilter: ["aria-hidden"],
    subtree: true,
  })
}
