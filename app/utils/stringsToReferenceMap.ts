/** The keys in the form that a store's map of references takes. */
export const stringsToReferenceMap = (keys: readonly string[]): Record<string, string> =>
  Object.fromEntries(keys.map((key) => [key, key]))
