import { types } from "mobx-state-tree"

import { getFeed } from "@/services/api/feed/getFeed"
import type { FeedItemData, feedReducer } from "@/services/api/feed/feedReducer"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { fittingItems } from "../helpers/fittingItems"
import { runRequest } from "../helpers/runRequest"
import { type PageOutcome, status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withPagination } from "../helpers/withPagination"
import { withRootStore } from "../helpers/withRootStore"
import {
  type FeedItem,
  FeedItemModel,
  isAnnouncementFeedItem,
  isCompanyAdCarouselModule,
  UserSurveyModuleModel,
} from "./FeedItemModel"
import { getFeedDto } from "./getFeedDto"
import { withoutOffers } from "./withoutOffers"

const CONTEXT = "hm_fd"
const FIRST_PAGE_SIZE = 5

type ExternalData = Omit<ReturnType<typeof feedReducer>, "feedItems">

/** Pages through the home feed. The first page after sign-in also tells whether anything is coming up. */
export const FeedStoreModel = types
  .model("FeedStore", {
    feedItems: types.array(FeedItemModel),
    /** The welcome header shows until it is "hide", from the first refresh on. */
    announcementStatus: types.optional(
      types.enumeration("AnnouncementStatus", ["show", "shouldHide", "hide"]),
      "show",
    ),
    outdatedAt: types.maybe(types.Date),
    reachedTheEnd: false,
    refreshingFromFooter: false,
  })
  .volatile(status("getFeed"))
  .extend(withEnvironment)
  .extend(withRootStore)
  .extend(
    withPagination({ offsetIncrement: 10, initialOffsetIncrement: FIRST_PAGE_SIZE, isFirstPageShared: true }),
  )
  .views((self) => ({
    get hasFeed(): boolean {
      return self.feedItems.length > 0
    },
    /** Also one that the student has dismissed. */
    get hasAnnouncement(): boolean {
      return self.feedItems.some(isAnnouncementFeedItem)
    },
    get showNextSurvey(): boolean {
      return self.rootStore.userSurveyStore.showNextSurvey
    },
  }))
  .views((self) => ({
    /** The rows of the home feed. The next survey stands below each carousel of ads. */
    get feed(): FeedItem[] {
      return self.feedItems
        .filter((item) => !isAnnouncementFeedItem(item) || !item.announcement.shouldHide)
        .flatMap((item) =>
          self.showNextSurvey && isCompanyAdCarouselModule(item)
            ? [item, UserSurveyModuleModel.create({ key: "user_survey", type: "user_survey" })]
            : [item],
        )
    },
  }))
  .actions((self) => ({
    stepAnnouncementStatus(refresh: boolean) {
      if (self.announcementStatus === "show") self.announcementStatus = "shouldHide"
      else if (refresh || self.currentOffset === 0) self.announcementStatus = "hide"
    },
    toggleRefreshingOutdatedFeed(isRefreshing: boolean) {
      self.refreshingFromFooter = isRefreshing
    },
    /** Hands the entities to their stores: first those that others refer to. */
    setExternalData(data: ExternalData): void {
      const { rootStore } = self
      rootStore.officeLocationStore.addOfficeLocations(data.officeLocations)
      rootStore.fileStore.addFiles(data.files)
      rootStore.companyAdStore.addCompanyAds(data.companyAds, CONTEXT)
      rootStore.companyStore.addCompanies(data.companies, CONTEXT)
      rootStore.departmentStore.addDepartments(data.departments)
      rootStore.activityStore.addActivities(data.activities)
      rootStore.postStore.addPosts(data.posts)
      rootStore.jobStore.addJobs(data.jobs, CONTEXT)
      rootStore.offerStore.addOffers(data.offers, CONTEXT)
    },
    addFeedItems(items: readonly FeedItemData[], replace = false) {
      const { isHiddenPlgOffer } = self.rootStore.offerStore
      const shownItems = __FLAGS__.PLG_OFFER ? withoutOffers(items, isHiddenPlgOffer) : items
      const nodes = fittingItems(FeedItemModel, shownItems) as unknown as FeedItem[]
      if (replace) self.feedItems.replace(nodes)
      else self.feedItems.push(...nodes)
    },
  }))
  .actions((self) => ({
    /** Loads the next page, or with `refresh` the first one again. */
    getFeed: asyncAction(self, function* (refresh: boolean = false): Flow<PageOutcome> {
      if (self.getFeedStatus === "pending" || (!refresh && self.onLastPage)) return undefined

      self.stepAnnouncementStatus(refresh)
      const { activityStore } = self.rootStore
      const page = refresh
        ? { offset: 0, limit: FIRST_PAGE_SIZE }
        : { offset: self.currentOffset, limit: self.offsetIncrement }

      const request = getFeed({ ...page, getFeedDto: getFeedDto() })
      const outcome = yield* runRequest(self, "getFeed", request, (result) => {
        // Not before the reply is there: a refresh that fails leaves the feed as it was.
        if (refresh) {
          self.reread(true)
          self.reachedTheEnd = false
        }
        if (result.outdated) {
          self.flipPage(0)
          self.outdatedAt = new Date(result.outdatedAt)
          return
        }
        self.setExternalData(result)
        self.addFeedItems(result.feedItems, refresh)
        self.flipPage(result.receivedCount)
        self.reachedTheEnd = self.onLastPage
        if (activityStore.hasUpcomingActivities !== "yes") {
          activityStore.setHasUpcomingActivities(result.feedItems.length > 0 ? "yes" : "no")
        }
      })

      // The start waits for an answer. Without one the student gets the tabs as if something were coming up.
      if (["initializing", "dontknow"].includes(activityStore.hasUpcomingActivities)) {
        activityStore.setHasUpcomingActivities("yes")
      }
      return outcome
    }),
  }))
  .actions((self) => ({
    /** Starts over from the footer, below which there is nothing left to show. */
    refreshOutdatedFeed: asyncAction(self, function* (): Flow {
      if (self.refreshingFromFooter) return
      self.toggleRefreshingOutdatedFeed(true)
      yield self.getFeed(true)
      self.toggleRefreshingOutdatedFeed(false)
    }),
  }))
