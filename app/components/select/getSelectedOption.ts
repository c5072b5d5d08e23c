import type { OptionExtractor, SelectOption } from "./SelectOption"

/** The option that a value stands for, be it an item or an option's resolver. */
export const getSelectedOption = <Item>(
  selectedValue: unknown,
  data: readonly Item[] | null | undefined,
  extractOption: OptionExtractor<Item>,
): SelectOption | undefined => {
  if (!selectedValue) return undefined
  const ownOption = extractOption(selectedValue as Item) as SelectOption | undefined
  if (ownOption?.resolver) return ownOption
  return data?.map(extractOption).find(({ resolver }) => resolver === selectedValue)
}
