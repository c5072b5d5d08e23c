type Loan = { card: HTMLElement; lender: Element | null }

const loans = new Set<Loan>()

const focus = (element: Element | null) => {
  if (element instanceof HTMLElement) element.focus({ preventScroll: true })
}

/** Other overlays and fields take the focus for themselves. What is pressed beside a card has it by accident. */
const isTaken = (element: Element) =>
  element.matches(":focus-visible") || [...loans].some(({ card }) => card.contains(element))

/**
 * Moves the browser's focus to what opens over a page. The answer gives it back, unless somebody else has taken it by
 * then: the dialog that a menu has opened keeps it, and gives it back to what had opened the menu.
 */
export const borrowFocus = (card: HTMLElement) => {
  const loan: Loan = { card, lender: document.activeElement }
  loans.add(loan)
  focus(card)

  const takeBack = () =>
    setTimeout(() => {
      const { activeElement, body } = document
      if (!activeElement || !loans.has(loan) || isTaken(activeElement)) return
      // The page beneath stays in use where the card isn't modal.
      if (activeElement === body || card.ariaModal === "true") focus(card)
    })
  card.addEventListener("focusout", takeBack)

  return () => {
    if (!loans.delete(loan)) return
    card.removeEventListener("focusout", takeBack)
    for (const other of loans) if (card.contains(other.lender)) other.lender = loan.lender

    const { activeElement } = document
    if (!activeElement || card.contains(activeElement) || !isTaken(activeElement)) focus(loan.lender)
  }
}
