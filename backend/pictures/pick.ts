const { imul } = Math // tests look up each global anew, which takes longer than the sum itself

/** A number that always comes out the same for a text. */
const hash = (text: string) => {
  let value = 2166136261
  for (const character of text) value = imul(value ^ character.codePointAt(0)!, 16777619)
  value = imul(value ^ (value >>> 15), 2246822507)
  return (value ^ (value >>> 13)) >>> 0
}

/** A number from 0 up to 1 that belongs to the seed. */
export const fraction = (seed: string) => hash(seed) / 2 ** 32

export const between = (seed: string, low: number, high: number) => low + fraction(seed) * (high - low)

export const pick = <Item>(seed: string, items: readonly Item[]): Item =>
  items[Math.floor(fraction(seed) * items.length)]!
