/*
 * Lists the options of a select, with a search field above them on request. Search text narrows
 * the items by their labels, and the selected option comes from context to mark its row. Rows get
 * plain labels and the item itself, so the extractor runs here and not in them.
 */
import { useState } from "react"
import { FlatList, useWindowDimensions } from "react-native"
import { compareStructural } from "mobx"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { SearchField } from "@/components/input/SearchField"
import { useTopOfResult } from "@/components/list/useTopOfResult"
import { spacing, STATUS_BAR_HEIGHT } from "@/theme/ThemeIndex"
import { useSelectedOption } from "./SelectContext"
import { type SelectItemProps, SelectListItem } from "./SelectListItem"
import type { OptionExtractor } from "./SelectOption"

export type SelectListProps<Item> = {
  data: readonly Item[]
  optionExtractor: OptionExtractor<Item>
  enableSearch?: boolean
  itemProps?: SelectItemProps
}

export const SelectList = <Item,>(props: SelectListProps<Item>) => {
  const { data, optionExtractor, enableSearch = false, itemProps } = props
  // The list has a fixed height that follows the window: at a height of 800 it is 280 less
  // STATUS_BAR_HEIGHT, however few rows a search leaves.
  const { height } = useWindowDimensions()
  const { bottom } = useSafeAreaInsets()
  const selectedOption = useSelectedOption()
  const [searchText, setSearchText] = useState("")
  const list = useTopOfResult<FlatList<Item>>(searchText)
  // The search text is already in lower case when stored, so only the label is converted: "VEG"
  // becomes "veg" and matches "Vegan".
  const items = searchText
    ? data.filter((item) => optionExtractor(item).label.toLowerCase().includes(searchText))
    : data

  return (
    <>
      {enableSearch && (
        <SearchField
          inBottomSheet
          placeholderTx="generic.search-field-placeholder"
          marginHorizontal="screenPadding"
          marginVertical="relatedContentMargin"
          onSearch={(text) => setSearchText(text.toLowerCase())}
        />
      )}
      <FlatList
        ref={list}
        role="radiogroup"
        data={items}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => {
          const { label, rightLabel, resolver } = optionExtractor(item)
          // Without a selected option its resolver is undefined, which would equal that of an
          // option without one; hence the first check.
          const isSelected = Boolean(selectedOption) && compareStructural(resolver, selectedOption?.resolver)
          return <SelectListItem {...{ item, label, rightLabel, isSelected }} {...itemProps} />
        }}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={{ height: 0.35 * height - STATUS_BAR_HEIGHT }}
        contentContainerStyle={{
          paddingTop: spacing.containerPaddingSm,
          paddingBottom: bottom + spacing.screenPadding,
        }}
      />
    </>
  )
}
