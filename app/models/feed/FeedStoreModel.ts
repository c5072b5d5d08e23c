import { toGenerator, types } from "mobx-state-tree"

import { getFeed } from "@/services/api/feed/getFeed"
import { logger } from "@/utils/logger/LoggerIndex"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withPagination } from "../helpers/withPagination"
import { withRootStore } from "../helpers/withRootStore"
import { getFeedDto } from "./getFeedDto"

/** Pages through the home feed. The first page after sign-in also tells whether anything is coming up. */
export const FeedStoreModel = types
  .model("FeedStore", {
    /** The welcome header shows until it is "hide", from the first refresh on. */
    announcementStatus: types.optional(
      types.enumeration("AnnouncementStatus", ["show", "shouldHide", "hide"]),
      "show",
    ),
    outdatedAt: types.maybe(types.Date),
    reachedTheEnd: false,
  })
  .volatile(status("getFeed"))
  .extend(withEnvironment)
  .extend(withRootStore)
  .extend(withPagination({ offsetIncrement: 10, initialOffsetIncrement: 5 }))
  .actions((self) => ({
    stepAnnouncementStatus(refresh: boolean) {
      if (self.announcementStatus === "show") self.announcementStatus = "shouldHide"
      else if (refresh || self.currentOffset === 0) self.announcementStatus = "hide"
    },
  }))
  .actions((self) => ({
    getFeed: asyncAction(self, function* (refresh: boolean = false): Flow {
      if (self.getFeedStatus === "pending" || (!refresh && self.onLastPage)) return

      self.getFeedStatus = "pending"
      self.stepAnnouncementStatus(refresh)
      if (refresh) {
        self.reread(true)
        self.reachedTheEnd = false
      }

      const { activityStore, companyAdStore } = self.rootStore
      try {
        const { currentOffset: offset, offsetIncrement: limit } = self
        const request = getFeed({ offset, limit, getFeedDto: getFeedDto() })
        const result = yield* toGenerator(self.env.api.call(request))

        if (result.kind !== "ok") {
          self.getFeedStatus = "error"
          logger.apiError(result)
        } else {
          self.flipPage(result.items.length)
          companyAdStore.addCompanyAds(result.companyAds, "hm_fd")
          if (result.outdated) {
            self.outdatedAt = new Date(result.outdatedAt ?? Date.now())
          } else {
            if (self.onLastPage) self.reachedTheEnd = true
            if (activityStore.hasUpcomingActivities !== "yes") {
              activityStore.setHasUpcomingActivities(result.items.length > 0 ? "yes" : "no")
            }
          }
          self.getFeedStatus = "done"
        }
      } catch (error) {
        logger.error(error)
        self.getFeedStatus = "error"
      }

      // The start waits for an answer. Without one the student gets the tabs as if something were coming up.
      if (["initializing", "dontknow"].includes(activityStore.hasUpcomingActivities)) {
        activityStore.setHasUpcomingActivities("yes")
      }
    }),
  }))
