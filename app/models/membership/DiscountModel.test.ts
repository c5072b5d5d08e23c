/*
 * Pins the discounted price and the label for both discount types.
 */
import { DiscountModel } from "./DiscountModel"

// Amounts are in hundredths, so 500 is labelled 5 kr. Halves round up: 7% off 50 leaves 46.5,
// which becomes 47.
test.each([
  ["percentage", 15, 1000, 850, "-15%"],
  ["percentage", 7, 50, 47, "-7%"],
  ["percentage", 90, 15, 2, "-90%"],
  ["percentage", 12.5, 100, 88, "-12.5%"],
  ["percentage", 100, 900, 0, "-100%"],
  ["fixed", 500, 2000, 1500, "-5 kr"],
  ["fixed", 3000, 2000, -1000, "-30 kr"],
] as const)("a %s discount of %d off %d gives %d", (discountType, discount, price, discounted, label) => {
  const model = DiscountModel.create({ key: "d", currency: "SEK", discount, discountType })
  expect([model.getDiscountedPrice(price), model.label]).toEqual([discounted, label])
})
