type EntryCategory = { name: string; netPrice: number; numberOfEntries: number }

/** What analytics reads of a ticket or membership cart. */
export type AnalyticsCart = {
  currency?: string | null
  meta: { hostKey: string }
  /** A map or a list. */
  entryCategories: { values(): Iterable<EntryCategory> }
  calculatedSum: number
}

export const getCheckoutParams = ({ currency, meta, entryCategories, calculatedSum }: AnalyticsCart) => ({
  ...(currency && { currency }),
  items: Array.from(entryCategories.values(), ({ name, netPrice, numberOfEntries }) => ({
    item_id: meta.hostKey,
    item_variant: name,
    price: netPrice,
    quantity: numberOfEntries,
  })),
  value: calculatedSum,
})
