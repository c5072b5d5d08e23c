import { SUPPORT_EMAIL_ADDRESS } from "@/config/buildSettings"
import { openUrl } from "@/platform/urlOpener/openUrl"

/** Starts a mail to support. Without a mail app nothing happens. */
export const sendMissingDataSupportMail = async (subject: string) => {
  try {
    await openUrl(`mailto:${SUPPORT_EMAIL_ADDRESS}?subject=${encodeURIComponent(subject)}`)
  } catch (error) {
    console.log(error)
  }
}
