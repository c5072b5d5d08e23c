import type { PropsWithChildren } from "react"
import { observer } from "mobx-react-lite"
import { Box } from "@/components/ComponentsIndex"
import type { SearchableTab } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { hiddenIf } from "@/utils/hiddenIf"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { AppSearchHeader } from "./AppSearchHeader"
import { AppSearchResult } from "./AppSearchResult"

type AppSearchScreenProps = PropsWithChildren<{ tab: SearchableTab }>

/** The frame of a main tab's screen: the search above its content, and while it is open the result over it. */
export const AppSearchScreen = observer(({ tab, children }: AppSearchScreenProps) => (
  <Box flex={1}>
    <AppSearchHeader tab={tab} />
    <Box {...hiddenIf(useStores().searchResultStore.activeTab === tab)} flex={1}>
      <Box {...hiddenIf(useStores().searchResultStore.activeTab === tab)} flex={1}>
        {children}
      </Box>
    </Box>
    <RecordContextProvider context="app_srch">
      <AppSearchResult tab={tab} />
    </RecordContextProvider>
  </Box>
))
