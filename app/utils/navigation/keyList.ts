/** A list of keys, as JSON text in a link. */
export const keyList = {
  /** Links come from outside: one with any other text in the list's place matches nothing. */
  pattern: String.raw`\[ *(?:"[^"\\\x00-\x1f]*" *(?:, *"[^"\\\x00-\x1f]*" *)*)?\]`,
  parse: (text: string) => JSON.parse(text) as string[],
  stringify: (keys: string[]) => JSON.stringify(keys),
}
