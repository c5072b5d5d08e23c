import { translate } from "@/i18n/I18nIndex"
import { copyText } from "../clipboard/copyText"
import { systemAlert } from "../systemAlert/systemAlert"
import type { OpenShareSheet } from "./contract"

/** Many browsers on computers have no share sheet: there the text is copied, to be pasted anywhere. */
export const openShareSheet: OpenShareSheet = async (text) => {
  if (!("share" in navigator)) {
    await copyText(text)
    systemAlert(translate("generic.copied-to-share"), text)
    return { isShared: true, method: "clipboard" }
  }
  try {
    await navigator.share({ text })
    return { isShared: true }
  } catch (error) {
    if (error instanceof DOMException && error.name === "AbortError") return { isShared: false }
    throw error
  }
}
