import { useEffect, useRef } from "react"
import { translate } from "@/i18n/I18nIndex"
import { announce } from "@/platform/announcement/announce"
import type { TextContent } from "./textContent"

type AnnouncementProps = TextContent & {
  /** Stays silent about what is there from the start. */
  onlyChanges?: boolean
}

/** Tells screen readers what an alert says. Texts that are alerts or live themselves bring their own. */
export const Announcement = ({ tx, txOptions, text, onlyChanges }: AnnouncementProps) => {
  const message = tx ? translate(tx, txOptions) : text
  const known = useRef(onlyChanges ? message : undefined)
  useEffect(() => {
    if (message && message !== known.current) announce(message)
    known.current = message
  }, [message])
  return null
}
