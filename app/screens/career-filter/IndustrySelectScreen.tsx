/*
 * Lists the industries as checkboxes, with a search field above. The store takes the search and
 * supplies the rows, while the ticks go into the form by way of each checkbox. Both the rows and
 * the header depend on whether a search is on.
 */
import { useSafeAreaInsets } from "react-native-safe-area-context"
import type { FlashListRef } from "@shopify/flash-list"
import { observer } from "mobx-react-lite"
import { Box, DetailHeader, List, Screen, SearchField } from "@/components/ComponentsIndex"
import { useTopOfResult } from "@/components/list/useTopOfResult"
import { CheckboxGap } from "@/components/checkbox/CheckboxGap"
import { SelectAllField } from "@/components/checkbox/SelectAllField"
import type { Industry } from "@/models/career-filter/IndustryModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { INDUSTRY_KEYS } from "@/services/api/career-filter/industryKeys"
import { spacing } from "@/theme/ThemeIndex"
import { IndustryCheckbox } from "./IndustryCheckbox"

/** Ticks industries in the form of the career filter. */
export const IndustrySelectScreen = observer(() => {
  // Reading these while rendering is what redraws the screen as the search goes on.
  const { industryList, isSearching, searchIndustries, searchText } = useStores().industryStore
  const list = useTopOfResult<FlashListRef<Industry>>(searchText)
  const { bottom } = useSafeAreaInsets()

  // Select-all works on the constant list of keys, not on the rows shown, so it is left out during
  // a search: it would also cover industries that aren't in view. With taps "handled", a checkbox
  // reacts to the first tap even while the keyboard is up.
  return (
    <Screen>
      <DetailHeader modal removeBorder headerTx="industry-select.header-text" />
      <Box paddingHorizontal="screenPadding" paddingBottom="relatedContentMarginLg">
        <SearchField placeholderTx="generic.search-field-placeholder" onSearch={searchIndustries} />
      </Box>
      <List
        ref={list}
        data={industryList}
        renderItem={({ item }) => <IndustryCheckbox industry={item} />}
        ListHeaderComponent={
          isSearching ? null : <SelectAllField name="industries" fieldNames={INDUSTRY_KEYS} />
        }
        ItemSeparatorComponent={CheckboxGap}
        disableAnimations
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{
          paddingHorizontal: spacing.screenPadding,
          paddingBottom: spacing.containerPaddingMd + bottom,
        }}
      />
    </Screen>
  )
})
