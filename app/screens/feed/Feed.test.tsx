/*
 * Renders the whole feed with a real store and checks that recycling rows doesn't carry one
 * carousel's scroll position over to another. It scrolls from the first carousel to the last and
 * compares the mounted instances.
 */
import { act, fireEvent, screen } from "@testing-library/react-native"
import { FlatList } from "react-native"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import { RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import type { FeedItemData } from "@/services/api/feed/feedReducer"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { Feed } from "./Feed"

// Nothing is laid out in a test, so the list gets fixed sizes from which to work out the rows to
// draw.
jest.mock("@shopify/flash-list/dist/recyclerview/utils/measureLayout", () => {
  const measure = () => ({ x: 0, y: 0, width: 400, height: 900 })
  return {
    ...jest.requireActual("@shopify/flash-list/dist/recyclerview/utils/measureLayout"),
    ...{ measureParentSize: measure, measureFirstChildLayout: measure, measureItemLayout: measure },
  }
})

test("a carousel begins at its start, however far another one has been swiped", async () => {
  const rootStore = RootStoreModel.create(initialState, fakeEnvironment().environment)
  // Both carousels are this same item, with the same key, as modules in a feed may be.
  const carousel: FeedItemData = { key: "department_carousel", type: "department_carousel", departments: [] }
  const posts = Array.from({ length: 9 }, (_, index): FeedItemData => ({
    key: `post_created${index}`,
    type: "post_created",
    post: "gone",
  }))
  // Eleven rows of 900 each put the last carousel, at index 10, 9000 below the first. That is the
  // offset scrolled to below.
  rootStore.feedStore.addFeedItems([carousel, ...posts, carousel])
  showTestScreen(() => (
    <ThemeWrapper>
      <RootStoreProvider value={rootStore}>
        <Feed />
      </RootStoreProvider>
    </ThemeWrapper>
  ))
  // This throws unless exactly one FlatList is mounted, so it also shows that the first carousel
  // has gone by the second call.
  const getCarousel = () => screen.UNSAFE_getByType(FlatList).instance as unknown
  const first = getCarousel()
  // The feed draws its other rows a frame later.
  await act(() => new Promise((resolve) => requestAnimationFrame(resolve)))
  // The event climbs from this text to the nearest scroll handler, which is the list's.
  const header = screen.getByText("Welcome to your new home")
  await act(async () => fireEvent.scroll(header, { nativeEvent: { contentOffset: { x: 0, y: 9000 } } }))
  // Compared by identity: a recycled row would have kept the same instance.
  expect(getCarousel()).not.toBe(first)
})
