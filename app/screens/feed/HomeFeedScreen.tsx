// Runs along with this module, which is loaded ahead, and not only when the list first shows.
import "@shopify/flash-list"
import { Screen } from "@/components/ComponentsIndex"
import { AppSearchScreen } from "@/modules/ModulesIndex"
import { FeedContainer } from "./FeedContainer"

/** What is new with everyone whom the student follows, and what else the server thinks fits. */
export const HomeFeedScreen = () => (
  <AppSearchScreen tab="home">
    <Screen>
      <FeedContainer />
    </Screen>
  </AppSearchScreen>
)
