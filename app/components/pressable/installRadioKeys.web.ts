/**
 * Gives the radio groups of a web page their keyboard behaviour through one listener on the
 * document. Tab first leaves a single stop in each group, before the browser moves the focus.
 * Arrow keys move the focus among the radios that aren't disabled, and click the one they reach
 * unless it is checked or waits for Space.
 */
const STEPS: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 }

const getRadios = (group: Element) => [
  ...group.querySelectorAll<HTMLElement>("[role=radio]:not([aria-disabled=true])"),
]
const isChecked = (radio: Element) => radio.matches("[aria-checked=true]")

const setTabStop = (radios: HTMLElement[], stop: HTMLElement | undefined) => {
  for (const radio of radios) radio.tabIndex = radio === stop ? 0 : -1
}

const leaveOneTabStopEach = () => {
  for (const group of document.querySelectorAll("[role=radiogroup]")) {
    const radios = getRadios(group)
    const focused = radios.find((radio) => radio === document.activeElement)
    // The focused radio comes first, so that Tab leads out of the group and not to its checked
    // radio.
    setTabStop(radios, focused ?? radios.find(isChecked) ?? radios[0])
  }
}

const moveOn = (event: KeyboardEvent, step: number) => {
  const { activeElement } = document
  const group = activeElement?.matches("[role=radio]") && activeElement.closest("[role=radiogroup]")
  if (!group || event.altKey || event.ctrlKey || event.metaKey) return

  event.preventDefault() // scrolls the page otherwise
  const radios = getRadios(group)
  // `at` counts negative positions from the end, so the ends meet. Of three radios, up from the
  // first gives -1 % 3 = -1, the last, and down from the last gives 3 % 3 = 0, the first.
  const next = radios.at((radios.indexOf(activeElement as HTMLElement) + step) % radios.length)
  setTabStop(radios, next)
  next?.focus()
  if (next && !isChecked(next) && !next.dataset.waitsForSpace) next.click()
}

/** The Tab key stops once in each group of radio buttons. Arrow keys move within it, and choose. */
export const installRadioKeys = () =>
  document.addEventListener(
    "keydown",
    (event) => {
      const step = STEPS[event.key]
      if (event.key === "Tab") leaveOneTabStopEach()
      else if (step) moveOn(event, step)
    },
    { capture: true },
  )
