/** What a select makes of an item. */
export type SelectOption = {
  label: string
  rightLabel?: string
  /** Tells the option from the others. */
  resolver: unknown
  /** What choosing the option gives; the item itself when there is none. */
  value?: unknown
}

export type OptionExtractor<Item> = (item: Item) => SelectOption
