const numberOf = (value: unknown, fallback: number) => {
  const number = typeof value === "string" && value !== "" ? Number(value) : NaN
  return Number.isInteger(number) && number >= 0 ? number : fallback
}

export type PageQuery = { offset?: string; limit?: string }

export const page = <Item>(items: Item[], { offset, limit }: PageQuery) => {
  const first = numberOf(offset, 0)
  return items.slice(first, first + numberOf(limit, 20))
}

/** The items behind the one that the caller had last; from the top when it had none. */
export const pageAfter = <Item>(
  items: Item[],
  isLast: (item: Item) => boolean,
  { limit }: Pick<PageQuery, "limit">,
) => page(items.slice(items.findIndex(isLast) + 1), { limit })

/** A query value that may come once, several times or not at all. */
export const listOf = (value: unknown): string[] =>
  [value].flat().filter((item): item is string => typeof item === "string" && item !== "")
