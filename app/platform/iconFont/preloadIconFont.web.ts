import { Time } from "@/utils/Time"

const RETRY_DELAY = 5 * Time.SECOND

/** Browsers ask for a font once, and again only for a new rule. */
const askAgain = () => {
  const failed = [...document.fonts].filter(({ status }) => status === "error").map(({ family }) => family)
  const sheet = document.querySelector<HTMLLinkElement>("link[href$='fonts.css']")?.sheet
  for (const [index, rule] of [...(sheet?.cssRules ?? [])].entries()) {
    if (!failed.some((family) => rule.cssText.includes(family))) continue
    sheet!.deleteRule(index)
    sheet!.insertRule(rule.cssText, index)
  }
}
const askAgainLater = () => void setTimeout(askAgain, RETRY_DELAY)

/** Browsers ask for a font only when they draw with it. Without it, icons are boxes. */
export const preloadIconFont = () => {
  document.fonts.addEventListener("loadingerror", askAgainLater)
  document.fonts.load("1em icomoon-outline").catch(askAgainLater)
}
