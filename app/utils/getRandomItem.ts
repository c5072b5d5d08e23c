/**
 * An empty list gives index 0, and so `undefined`.
 */
export const getRandomItem = <Item>(items: readonly Item[]): Item | undefined =>
  items[Math.floor(Math.random() * items.length)]
