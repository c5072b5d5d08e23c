import { fakeEnvironment } from "../helpers/fakeEnvironment"
import { initialState } from "../root-store/initialState"
import type { RootStore } from "../root-store/RootStore"
import { RootStoreModel } from "../root-store/RootStoreModel"

const items = (count: number, type = "announcement") => Array.from({ length: count }, () => ({ type }))
const page = (count: number) => ({ data: { outdatedAt: "2999-01-01", items: items(count) } })

const setup = (reply?: () => { status?: number; data?: unknown }) => {
  const fake = fakeEnvironment({ "post /v5/feed": reply })
  const rootStore: RootStore = RootStoreModel.create(initialState, fake.environment)
  return { rootStore, ...fake }
}

test.each([
  ["holds items", () => page(2), "yes"],
  ["is empty", () => page(0), "no"],
  [
    "holds only items that the app doesn't know",
    () => ({ data: { ...page(0).data, items: items(3, "hologram") } }),
    "no",
  ],
  ["is outdated", () => ({ data: { outdatedAt: "2001-01-01", items: [] } }), "yes"],
  ["can't be read", () => ({ data: { outdatedAt: "2999-01-01" } }), "yes"],
  ["never comes", undefined, "yes"],
])("a first page that %s settles what is coming up", async (_, reply, expected) => {
  const { rootStore } = setup(reply)
  await rootStore.feedStore.getFeed()
  expect(rootStore.activityStore.hasUpcomingActivities).toBe(expected)
})

test("pages follow each other until a short one, and a refresh starts over", async () => {
  const replies = [page(5), page(10), page(3), page(5)]
  const { rootStore, requests } = setup(() => replies.shift() ?? page(0))
  const { feedStore } = rootStore

  await Promise.all([feedStore.getFeed(), feedStore.getFeed()])
  expect(feedStore).toMatchObject({ currentOffset: 5, offsetIncrement: 10, announcementStatus: "shouldHide" })
  await feedStore.getFeed()
  await feedStore.getFeed()
  await feedStore.getFeed()
  expect(feedStore).toMatchObject({
    currentOffset: 18,
    reachedTheEnd: true,
    announcementStatus: "shouldHide",
  })
  expect(requests).toHaveLength(3)

  await feedStore.getFeed(true)
  expect(feedStore).toMatchObject({ currentOffset: 5, reachedTheEnd: false, announcementStatus: "hide" })
})
