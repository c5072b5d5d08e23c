/** A list of keys, as JSON text in a link. Links come from outside, so any text may stand in its place. */
export const keyList = {
  parse: (text: string): string[] => {
    try {
      const keys: unknown = JSON.parse(text)
      return Array.isArray(keys) ? keys.filter((key) => typeof key === "string") : []
    } catch {
      return []
    }
  },
  stringify: (keys: string[]) => JSON.stringify(keys),
}
