import { Box, Screen } from "@/components/ComponentsIndex"
import { AppSearchScreen } from "@/modules/ModulesIndex"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { OfferData } from "./OfferData"
import { OffersFeedContainer } from "./OffersFeedContainer"

/** The offers tab. */
export const OffersExplorerScreen = () => (
  <Screen>
    <Box flex={1} pointerEvents="box-none">
      <AppSearchScreen tab="offers">
        <RecordContextProvider context="offr_fd">
          <OffersFeedContainer />
          <OfferData />
        </RecordContextProvider>
      </AppSearchScreen>
    </Box>
  </Screen>
)
