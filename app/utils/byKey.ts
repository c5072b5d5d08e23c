/** The items under their keys, as the stores' maps take them. */
export const byKey = <Item extends { key: string }>(items: readonly Item[]): Record<string, Item> =>
  Object.fromEntries(items.map((item) => [item.key, item]))
