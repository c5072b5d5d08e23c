/** How many of each, by their names. */
export type Items = Readonly<Record<string, number>>

/**
 * A name that isn't there yet starts from zero. The given items stay as they were, since a new
 * object is returned.
 */
export const addItem = (items: Items, name: string, count = 1): Items => ({
  ...items,
  [name]: (items[name] ?? 0) + count,
})

/**
 * Names in either of them are kept, and shared ones are added up.
 */
export const addItems = (one: Items, other: Items): Items =>
  Object.entries(other).reduce((items, [name, count]) => addItem(items, name, count), one)

/**
 * {A: 2} without {A: 2, B: 1} leaves {A: 0}: the name stays, and B is ignored.
 */
export const removeItems = (items: Items, removed: Items): Items =>
  Object.fromEntries(Object.entries(items).map(([name, count]) => [name, count - (removed[name] ?? 0)]))

/** Whether the first has no more of anything than the second. */
export const isWithin = (one: Items, other: Items) =>
  Object.entries(one).every(([name, count]) => count <= (other[name] ?? 0))

/**
 * A missing name counts as zero, so {A: 0} and {} are the same.
 */
export const areSame = (one: Items, other: Items) => isWithin(one, other) && isWithin(other, one)

/**
 * A count of zero is still written, as "0x A".
 */
export const describeItems = (items: Items) =>
  Object.entries(items)
    .map(([name, count]) => `${count}x ${name}`)
    .join(", ") || "nothing"

export const toItems = (lines: { name: string; count: number }[]): Items =>
  lines.reduce<Items>((items, { name, count }) => addItem(items, name, count), {})
