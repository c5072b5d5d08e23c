/*
 * Draws the subject areas as one flat list whose category rows stick to the top, below a search
 * field and a count of the ticks. The store holds the search text, the rows and the positions of
 * the category rows, while the form around the list holds the ticks. A search text switches the
 * list from all rows to the search's result. With no subject areas in the store, a view that can
 * fetch them takes the place of it all until they arrive.
 */
import type { FlashListRef } from "@shopify/flash-list"
import { observer } from "mobx-react-lite"
import { useState } from "react"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { Box, List, NoDataView, SearchField } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import { useTopOfResult } from "@/components/list/useTopOfResult"
import { useData } from "@/hooks/data/DataHooksIndex"
import { isSubjectArea } from "@/models/ModelsIndex"
import type { SubjectAreaListItem } from "@/models/zyr-node/SubjectAreaStoreModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { spacing } from "@/theme/ThemeIndex"
import { SelectionCountBadge } from "./SelectionCountBadge"
import { SubjectAreaButtonStack } from "./SubjectAreaButtonStack"
import { SubjectAreaCategoryHeader } from "./SubjectAreaCategoryHeader"
import { SubjectAreaCheckbox } from "./SubjectAreaCheckbox"

/** They usually come with the start. Where that failed, they are asked for again. */
const MissingSubjectAreas = observer(() => {
  const { getSubjectAreas } = useStores().subjectAreaStore
  // `getData` lets the user ask again, and `status` tells the view how the fetch stands.
  const { getData, status } = useData({ fetcher: getSubjectAreas })
  return <NoDataView icon="academic-cap" status={status} refresher={() => void getData()} />
})

type SubjectAreaListProps = Omit<BoxProps, "children"> & {
  /** Adds a button that saves the choice. */
  canSubmit?: boolean
  removeBottomPadding?: boolean
}

/** The subject areas by category, to search and to tick in the form around the list. */
export const SubjectAreaList = observer((props: SubjectAreaListProps) => {
  const { canSubmit = false, removeBottomPadding = false, ...rest } = props
  const { subjectAreaStore } = useStores()
  const { bottom } = useSafeAreaInsets()
  // The list draws a sticky header a second time, with the target "StickyHeader". That copy stores
  // its key here, and the "Cell" row with the same key is hidden. The key is also the list's
  // `extraData`, so that rows redraw when it changes.
  const [stuckKey, setStuckKey] = useState<string>()
  const list = useTopOfResult<FlashListRef<SubjectAreaListItem>>(subjectAreaStore.searchText)
  // Has to stay below the hooks, since an earlier return would change how many of them run.
  if (!subjectAreaStore.hasSubjectAreas) return <MissingSubjectAreas />

  const search = subjectAreaStore.subjectAreaSearch
  // The indices point into the rows, so both must come from the same source, or the wrong rows
  // would stick.
  const [rows, headers] = subjectAreaStore.searchText
    ? [search.result, search.categoryIndices]
    : [subjectAreaStore.categorizedSubjectAreaList, subjectAreaStore.categoryIndices]
  // The safe area's inset is added only without the button, which otherwise lies between the list
  // and the screen's edge. With an inset of 34, the padding is 34 larger then.
  const paddingBottom = removeBottomPadding ? 0 : spacing.screenPadding + (canSubmit ? 0 : bottom)

  return (
    <>
      <Box
        flexDirection="row"
        alignItems="center"
        gap="relatedContentMargin"
        marginHorizontal="screenPadding"
        marginBottom="relatedContentMarginLg"
      >
        <SearchField
          flex={1}
          placeholderTx="generic.search-field-placeholder"
          onSearch={subjectAreaStore.searchSubjectAreas}
        />
        <SelectionCountBadge />
      </Box>
      <Box flex={1} {...rest}>
        <List
          ref={list}
          data={rows}
          stickyHeaderIndices={headers}
          extraData={stuckKey}
          renderItem={({ item, target }) => {
            // Strings go first, as the checks below read an object. The header's `key` mounts it
            // anew when a reused row gets another category.
            if (typeof item === "string") return null
            if (isSubjectArea(item)) return <SubjectAreaCheckbox subjectArea={item} />
            return (
              <SubjectAreaCategoryHeader
                key={item.key}
                category={item}
                isCovered={target === "Cell" && item.key === stuckKey}
                onStick={target === "StickyHeader" ? setStuckKey : undefined}
              />
            )
          }}
          getItemType={(item) => (typeof item !== "string" && isSubjectArea(item) ? "area" : "category")}
          disableAnimations
          removeSeparator
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingBottom }}
        />
      </Box>
      {canSubmit && <SubjectAreaButtonStack />}
    </>
  )
})
