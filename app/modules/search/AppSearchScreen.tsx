import type { PropsWithChildren } from "react"
import { Box } from "@/components/ComponentsIndex"
import type { SearchableTab } from "@/models/ModelsIndex"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { AppSearchHeader } from "./AppSearchHeader"
import { AppSearchResult } from "./AppSearchResult"

type AppSearchScreenProps = PropsWithChildren<{ tab: SearchableTab }>

/** The frame of a main tab's screen: the search above its content, and while it is open the result over it. */
export const AppSearchScreen = ({ tab, children }: AppSearchScreenProps) => (
  <Box flex={1}>
    <AppSearchHeader tab={tab} />
    {children}
    <RecordContextProvider context="app_srch">
      <AppSearchResult tab={tab} />
    </RecordContextProvider>
  </Box>
)
