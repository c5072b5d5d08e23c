import { useRef } from "react"
import { observer } from "mobx-react-lite"
import { useNavigation } from "@react-navigation/native"
import { LinearTransition } from "react-native-reanimated"
import { AnimatedBox, SearchField, type SearchFieldHandle, SearchHeader } from "@/components/ComponentsIndex"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { useAndroidBack } from "@/hooks/HooksIndex"
import type { SearchableTab } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"

const layoutTransition = detailSectionTransition(LinearTransition)

/** Opens the app's search for its tab. Leaving the screen closes it. */
export const AppSearchHeader = observer(({ tab }: { tab: SearchableTab }) => {
  // The store is read anew each time: the field empties itself also when a sign-out has replaced it.
  const stores = useStores()
  const navigation = useNavigation()
  const field = useRef<SearchFieldHandle>(null)
  const isOpen = stores.searchResultStore.activeTab === tab

  const open = () => stores.searchResultStore.setActiveTab(tab)
  const close = () => {
    if (stores.searchResultStore.activeTab !== tab && !field.current?.isFocused()) return
    field.current?.clear()
    field.current?.blur()
    stores.searchResultStore.setActiveTab()
  }

  useNavigationEvents(["focus", "transitionEnd"], close, [tab, stores])
  useNavigationEvents(
    "blur",
    () => {
      // The other tabs have fields of their own for the same search.
      if (!navigation.getParent()?.isFocused()) close()
    },
    [tab, stores, navigation],
  )
  useAndroidBack(() => {
    if (!isOpen) return false
    close()
  }, [isOpen])

  return (
    <SearchHeader removeBorder onCancel={isOpen ? close : undefined}>
      <AnimatedBox flex={1} layout={layoutTransition}>
        <SearchField
          ref={field}
          placeholderTx="app-search.input-placeholder"
          onPress={open}
          onDirty={(text) => {
            // The keyboard can reach the field without a press.
            if (!isOpen) open()
            stores.searchResultStore.setSearchString(text)
          }}
          onSearch={(text) => void stores.searchResultStore.searchApp(text)}
        />
      </AnimatedBox>
    </SearchHeader>
  )
})
