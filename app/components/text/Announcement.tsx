import { useEffect } from "react"
import { translate } from "@/i18n/I18nIndex"
import { announce } from "@/platform/announcement/announce"
import type { TextContent } from "./textContent"

/** Tells screen readers what an alert says. Texts that are alerts themselves bring their own. */
export const Announcement = ({ tx, txOptions, text }: TextContent) => {
  const message = tx ? translate(tx, txOptions) : text
  useEffect(() => {
    if (message) announce(message)
  }, [message])
  return null
}
