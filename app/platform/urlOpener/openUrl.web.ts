import { withScheme } from "@/utils/withScheme"

const PAGES = ["http:", "https:"]
/** Handed to another program; a new tab for them would stay empty. */
const PROGRAMS = ["mailto:", "tel:", "sms:"]

/** Links come from outside, and a "javascript:" address would run in the page. */
export const openUrl = async (url: string): Promise<void> => {
  const { protocol, href } = new URL(withScheme(url))

  if (PAGES.includes(protocol)) window.open(href, "_blank", "noopener,noreferrer")
  else if (PROGRAMS.includes(protocol)) window.location.assign(href)
  else throw new Error(`The browser opens no "${protocol}" addresses`)
}
