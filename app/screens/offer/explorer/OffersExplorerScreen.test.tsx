/*
 * Checks the recovery from a start without categories: the screen shows an error, its button asks
 * for the categories again, and the offers are then searched with them.
 */
import { act, screen, userEvent } from "@testing-library/react-native"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import { RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { OffersExplorerScreen } from "./OffersExplorerScreen"

test("categories that didn't come with the start are asked for again, before the offers", async () => {
  const searchOffers = jest.fn((_body: unknown) => ({ data: [] }))
  const { environment, responders } = fakeEnvironment({
    "post v5/offers/by-filter": searchOffers,
  })
  const rootStore = RootStoreModel.create(initialState, environment)
  // No answer for the categories has been set up yet, so this request fails and leaves the store
  // without them.
  await rootStore.getCategories()

  showTestScreen(() => (
    <ThemeWrapper>
      <RootStoreProvider value={rootStore}>
        <OffersExplorerScreen />
      </RootStoreProvider>
    </ThemeWrapper>
  ))
  await act(async () => {})
  screen.getByText(/^Something went wrong/)

  const offerCategories = [{ offerCategoryKey: "food", emoji: "x", name: "Food" }]
  // Added while the screen is mounted, so the next request is answered where the first one failed.
  responders["post v5/categories"] = () => ({
    data: { perkCategories: [], subjectAreaCategories: [], offerCategories },
  })
  await userEvent.press(screen.getByRole("button", { name: "Refresh" }))
  // The key in the request proves the order: it can only be there if the categories had arrived
  // before the search.
  expect(searchOffers).toHaveBeenCalledWith(expect.objectContaining({ offerCategoryKeys: ["food"] }))
})
