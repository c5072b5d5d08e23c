/** The first item of each value that the field has. */
export const uniqueElementsByKey = <Item, Key extends keyof Item>(
  items: readonly Item[],
  field: Key,
): Item[] => {
  const seen = new Set<Item[Key]>()
  return items.filter((item) => !seen.has(item[field]) && seen.add(item[field]))
}
