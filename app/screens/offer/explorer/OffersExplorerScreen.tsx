import { observer } from "mobx-react-lite"
import { Box, Screen } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { AppSearchScreen } from "@/modules/ModulesIndex"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { MissingOfferCategories } from "./MissingOfferCategories"
import { OfferData } from "./OfferData"
import { OffersFeedContainer } from "./OffersFeedContainer"

/** The offers tab. */
export const OffersExplorerScreen = observer(() => (
  <Screen>
    <Box flex={1} pointerEvents="box-none">
      <AppSearchScreen tab="offers">
        <RecordContextProvider context="offr_fd">
          {useStores().offerCategoryStore.hasOfferCategories ? (
            <>
              <OffersFeedContainer />
              <OfferData />
            </>
          ) : (
            <MissingOfferCategories />
          )}
        </RecordContextProvider>
      </AppSearchScreen>
    </Box>
  </Screen>
))
