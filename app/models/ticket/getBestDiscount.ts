type Discount = { getDiscountedPrice: (price: number) => number }

/** The discount that makes a price the lowest. Among equals the first one holds. */
export const getBestDiscount = <Item extends Discount>(
  discounts: readonly Item[],
  listPrice: number,
): Item | null =>
  discounts.reduce<Item | null>(
    (best, discount) =>
      !best || discount.getDiscountedPrice(listPrice) < best.getDiscountedPrice(listPrice) ? discount : best,
    null,
  )
