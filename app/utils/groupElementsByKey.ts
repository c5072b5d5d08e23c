/** A group for each value that the field has, in the order in which the values first come. */
export const groupElementsByKey = <Item, Key extends keyof Item>(items: readonly Item[], field: Key) => {
  const groups = new Map<Item[Key], Item[]>()
  items.forEach((item) => {
    const group = groups.get(item[field])
    if (group) group.push(item)
    else groups.set(item[field], [item])
  })
  return [...groups].map(([key, data]) => ({ key, data }))
}
