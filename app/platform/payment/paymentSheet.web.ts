import { translate } from "@/i18n/I18nIndex"

import type { PaymentSheet } from "./contract"

const refuse = async () => ({
  error: {
    code: "unavailable",
    message: "Browsers can't take payments",
    localizedMessage: translate("checkout.placeholder"),
  },
})
const unavailableSheet: PaymentSheet = {
  isPreparedFor: () => false,
  prepare: refuse,
  choose: refuse,
  confirm: refuse,
  forgetBuyer: async () => undefined,
}

/** The provider's sheet is for phones. In its place, the test channels have one that the local backend answers. */
export const paymentSheet: PaymentSheet =
  process.env.EXPO_PUBLIC_RELEASE_CHANNEL === "development" ||
  process.env.EXPO_PUBLIC_RELEASE_CHANNEL === "testing"
    ? // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import can't depend on a condition
      require("./testSheet").testSheet
    : unavailableSheet
