/*
 * Runs the feed store inside a whole root store, with prepared replies in place of the server. The
 * helpers build replies in the server's shape, and `setup` answers the feed request with them one
 * by one. The tests then follow what a reply does to the paging state, to the rows shown and to
 * `hasUpcomingActivities`, which lies in another store.
 */
import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { studentDto } from "@/services/api/account/accountDto.fixture"
import { companyAdDto } from "@/services/api/company-ad/companyAdDto.fixture"
import { imageDto } from "@/services/api/value/imageDto.fixture"
import { logger } from "@/utils/logger/LoggerIndex"

import { fakeEnvironment, heldReply } from "../helpers/fakeEnvironment"
import { initialState } from "../root-store/initialState"
import type { RootStore } from "../root-store/RootStore"
import { RootStoreModel } from "../root-store/RootStoreModel"
import { isAnnouncementFeedItem } from "./FeedItemModel"

/**
 * The row's key becomes the type and this key run together, as in "announcementnew app".
 */
const announcement = (key: string) => ({
  type: "announcement",
  data: { announcementKey: key, bannerImage: imageDto, link: "https://kivo.test/news" },
})
/**
 * Counts on through all tests of the file, so generated announcements never share a key and a new
 * page can be told from an old one.
 */
let announcementCount = 0
const announcements = (count: number) =>
  Array.from({ length: count }, () => announcement(`announcement ${announcementCount++}`))
/**
 * The count matters only without `items`: page(3, [{ type: "hologram" }]) holds one item. The far
 * date keeps the page from being outdated.
 */
const page = (count: number, items: object[] = announcements(count)) => ({
  data: { outdatedAt: "2999-01-01", items },
})
const outdatedPage = { data: { outdatedAt: "2001-01-01", items: [] } }

const setup = (reply?: () => { status?: number; data?: unknown }) => {
  const fake = fakeEnvironment({ "post /v5/feed": reply })
  const rootStore: RootStore = RootStoreModel.create(initialState, fake.environment)
  // The stores of one run share how large their next page is.
  rootStore.feedStore.reread(true)
  return { rootStore, ...fake }
}

// The last three replies bring no usable items, so the "yes" comes from the fallback after the
// request. An unknown item counts as none, hence "no".
test.each([
  ["holds items", () => page(2), "yes"],
  ["is empty", () => page(0), "no"],
  ["holds only items that the app doesn't know", () => page(3, [{ type: "hologram" }]), "no"],
  ["is outdated", () => outdatedPage, "yes"],
  ["can't be read", () => ({ data: { outdatedAt: "2999-01-01" } }), "yes"],
  ["never comes", undefined, "yes"],
])("a first page that %s settles what is coming up", async (_, reply, expected) => {
  const { rootStore } = setup(reply)
  await rootStore.feedStore.getFeed()
  expect(rootStore.activityStore.hasUpcomingActivities).toBe(expected)
})

test("pages follow each other until a short one, and a refresh starts over", async () => {
  // The limits are 5 and then 10. So 5 and 10 are full pages, 3 is a short one that ends the feed
  // at 18, and the last 5 is for the refresh.
  const replies = [page(5), page(10), page(3), page(5)]
  const { rootStore, requests } = setup(() => replies.shift() ?? page(0))
  const { feedStore } = rootStore

  // The second call finds the first one pending and does nothing. Otherwise the announcement
  // status would already have stepped on to "hide", as the offset is still 0.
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
  // The fourth call sent nothing, because the page of 3 was the last.
  expect(requests).toHaveLength(3)

  // A refresh goes ahead even on the last page. Its 5 items fill the first page's limit, so paging
  // is open again.
  await feedStore.getFeed(true)
  expect(feedStore).toMatchObject({ currentOffset: 5, reachedTheEnd: false, announcementStatus: "hide" })
})

test("a page that is out of date or fails leaves the feed as it is, until a refresh brings a new one", async () => {
  jest.spyOn(logger, "apiError").mockReturnValue()
  const replies = [page(5), outdatedPage, { status: 500 }, page(2)]
  const { rootStore, requests } = setup(() => replies.shift() ?? page(0))
  const { feedStore } = rootStore
  const shown = () => feedStore.feed.map(({ key }) => key)
  await feedStore.getFeed()
  const firstPage = shown()

  // The first call gets the outdated page, which counts as a last page without items. The second
  // therefore sends nothing, and two requests remain.
  await feedStore.getFeed()
  await feedStore.getFeed()
  expect(requests).toHaveLength(2)
  expect(feedStore).toMatchObject({
    onLastPage: true,
    reachedTheEnd: false,
    outdatedAt: new Date("2001-01-01"),
  })

  // Gets the status 500. The rows and the paging state are reset only once a reply is there, so
  // both stay.
  await feedStore.refreshOutdatedFeed()
  expect(feedStore).toMatchObject({ getFeedStatus: "error", refreshingFromFooter: false, onLastPage: true })
  expect(shown()).toEqual(firstPage)

  await feedStore.refreshOutdatedFeed()
  expect(shown()).toHaveLength(2)
  // The keys are new, so the rows were replaced and not kept from the first page.
  expect(firstPage).not.toContain(shown()[0])
})

test("items that can't be read don't end the feed", async () => {
  jest.spyOn(crashReporter, "reportError").mockReturnValue()
  // Four readable items and a broken one make 5 received, which equals the limit. Counting the 4
  // rows shown instead would end the feed too early.
  const items = [...announcements(4), { type: "activity_created", data: null }]
  const { rootStore } = setup(() => page(5, items))
  await rootStore.feedStore.getFeed()
  expect(rootStore.feedStore).toMatchObject({ currentOffset: 5, onLastPage: false })
  expect(rootStore.feedStore.feed).toHaveLength(4)
})

test("the next survey stands below each carousel of ads", async () => {
  const ads = { type: "company_ad_carousel", data: [companyAdDto("bank")] }
  // The count of 0 is unused here. Three items become five rows, as each carousel brings a survey.
  const { rootStore } = setup(() => page(0, [ads, announcement("pub quiz"), ads]))
  await rootStore.feedStore.getFeed()
  expect(rootStore.feedStore.feed.map(({ type }) => type)).toEqual([
    ...["company_ad_carousel", "user_survey", "announcement"],
    ...["company_ad_carousel", "user_survey"],
  ])
})

test("a dismissed announcement leaves the feed at once, and comes back when that can't be saved", async () => {
  // Holds back the answer, so that the feed can be looked at while the dismissal is still being
  // saved.
  const saving = heldReply()
  const { rootStore, responders } = setup(() => page(0, [announcement("pub quiz"), announcement("new app")]))
  responders["get /v4/account"] = () => ({ data: studentDto })
  responders["put /v3/users/config"] = saving.responder
  // Dismissals are kept in the account's config, so without an account nothing would be hidden.
  await rootStore.accountService.getAccount()
  await rootStore.feedStore.getFeed()
  const { feedStore } = rootStore
  const [first] = feedStore.feed
  // Not awaited yet: the promise settles only after the held reply has been sent.
  const dismissal = isAnnouncementFeedItem(first) && first.announcement.dismiss("hm_fd")

  expect(feedStore.feed.map(({ key }) => key)).toEqual(["announcementnew app"])
  expect(feedStore.hasAnnouncement).toBe(true)
  saving.send({ status: 500 })
  expect(await dismissal).toBe(false)
  expect(feedStore.feed).toHaveLength(2)
})
