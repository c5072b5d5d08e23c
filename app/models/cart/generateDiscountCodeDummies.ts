import { generateUid } from "@/utils/generateUid"

import type { DiscountCodeSnapshot } from "./DiscountCodeModel"

/** For developers: discount codes for all that a cart sells. */
export const generateDiscountCodeDummies = (
  productKeys: string[],
  count = productKeys.length || 3,
): DiscountCodeSnapshot[] =>
  Array.from({ length: count }, (_, index) => ({
    key: generateUid(),
    currency: "SEK",
    productKeys,
    ...(index % 2 === 0
      ? { code: "DRINK_420", discountType: "percentage", discount: 10 }
      : { code: "BEER_180", discountType: "fixed", discount: 7000 }),
  }))
