import { translate } from "@/i18n/I18nIndex"
import { Time } from "@/utils/Time"

const TEXTS = "offers.consume-feedback-screen.failure"

/** The server's code for an offer that the student has redeemed a short while ago. */
export const REDEEMED_BEFORE = "1"

/** Says why an offer couldn't be redeemed. What comes after "again in" and "again at" is the screen's to add. */
export const getConsumeErrorMessage = (code: string | undefined, consumableAt: Date | null) => {
  if (code === "0") return translate(`${TEXTS}.offer-is-inactive`)
  if (code !== REDEEMED_BEFORE) return undefined

  const isSoon = (consumableAt?.getTime() ?? 0) - Date.now() < Time.DAY
  return isSoon
    ? translate(`${TEXTS}.unable-to-redeem-offer.redeemable-in`, { timeRemaining: "" })
    : translate(`${TEXTS}.unable-to-redeem-offer.redeemable-at`, { date: "" })
}
