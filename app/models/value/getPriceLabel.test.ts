/*
 * Checks price labels by currency, denomination and language.
 */
import { setLocale } from "@/i18n/I18nIndex"

import { getPriceLabel } from "./getPriceLabel"

// The locale is shared, so the Swedish test would otherwise affect later ones.
afterEach(() => setLocale("en"))

// Whole amounts lose their decimals: 12_500 reads 125, but 12_550 reads 125.50. Kronor have no
// label for small amounts, so 50 stays 0.50 kr.
test.each([
  [12_500, "SEK", undefined, "125 kr"],
  [12_550, "SEK", undefined, "125.50 kr"],
  [100_005, "NOK", undefined, "1000.05 kr"],
  [1999, "EUR", undefined, "€19.99"],
  [0, "GBP", undefined, "£0"],
  [0, "DKK", undefined, "0 kr"],
  [12_500, null, undefined, "Free"],
  [50, "USD", "lowest-denomination", "50¢"],
  [150, "GBP", "lowest-denomination", "150p"],
  [50, "SEK", "lowest-denomination", "0.50 kr"],
] as const)("%d hundredths of %s (%s) read %s", (amount, currency, denomination, label) =>
  expect(getPriceLabel(amount, currency, denomination)).toBe(label),
)

test("Swedish writes numbers the same way", () => {
  setLocale("sv")
  expect([getPriceLabel(100_005, "SEK"), getPriceLabel(0, null)]).toEqual(["1000.05 kr", "Gratis"])
})
