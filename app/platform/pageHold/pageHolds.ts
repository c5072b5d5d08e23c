/** Whatever isn't typed into. */
const OTHER_FIELDS = "[type=checkbox], [type=radio], [type=file], [type=range], [type=hidden]"

const hasText = () =>
  [...document.querySelectorAll<HTMLInputElement | HTMLTextAreaElement>("input, textarea")].some(
    (field) => !field.matches(OTHER_FIELDS) && field.value.trim() !== "",
  )

/** Would the browser ask before it leaves the page? Its own event tells, whoever listens to it. */
const wouldAsk = () => !window.dispatchEvent(new Event("beforeunload", { cancelable: true }))

/** Has the browser ask, in its own words. */
export const askFirst = (event: Event) => event.preventDefault()

/** Whether a new page would take something away: a purchase, or a text, also one on a covered screen. */
export const isPageHeld = () => wouldAsk() || hasText()

/** Has the browser ask before the reload that follows. */
export const holdForReload = () => window.addEventListener("beforeunload", askFirst, { once: true })
