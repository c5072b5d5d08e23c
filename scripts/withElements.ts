type Element = { $: { "android:name": string } }

/** Elements of Android's manifest with others added. A project that is written again has the elements already. */
export const withElements = <T extends Element>(existing: T[] = [], added: Element["$"][]) => [
  ...existing.filter(({ $ }) => added.every((item) => item["android:name"] !== $["android:name"])),
  ...added.map(($) => ({ $ }) as T),
]
