type Row = { key: string; type: string }

/** Carousels and surveys have their type for a key, and may come several times. */
export const isModule = ({ key, type }: Row) => key === type

/** Shows an entity once, also when the feed has moved on between two pages and brings it again. */
export const withoutRepeats = <Item extends Row>(feed: readonly Item[]): Item[] => {
  const shown = new Set<string>()
  return feed.filter((item) => {
    if (isModule(item)) return true
    const isNew = !shown.has(item.key)
    shown.add(item.key)
    return isNew
  })
}

/** Tells apart the modules of one type. */
export const getRowKey = (rows: readonly Row[], index: number) => {
  const row = rows[index]!
  if (!isModule(row)) return row.key
  const before = rows.slice(0, index).filter(({ key }) => key === row.key).length
  return `${row.key} ${before}`
}
