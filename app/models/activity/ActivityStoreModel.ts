/*
 * Keeps activities from all loads in one map and derives the calendar, the saved ones, a
 * department's and the search result from it, by flags, hosts or keys. Each load goes through
 * runRequest with the name of its status and a callback that puts the reply into the map. The
 * calendar comes in pages: the paging state, lastActivityKey and calendarStart shape the next
 * query and change only when a page has arrived. Ads and the carousel are mixed in last, in
 * calendarFeed, which reads other stores through the root store.
 */
import { types } from "mobx-state-tree"

import { getActivitiesByDepartment } from "@/services/api/activity/getActivitiesByDepartment"
import { getActivity } from "@/services/api/activity/getActivity"
import { type CalendarQuery, getCalendarFeed as fetchCalendar } from "@/services/api/activity/getCalendarFeed"
import { getSavedActivities } from "@/services/api/activity/getSavedActivities"
import { searchActivities } from "@/services/api/activity/searchActivities"
import { isNotNull } from "@/utils/isNotNull"

import type { DepartmentSnapshot } from "../department/DepartmentModel"
import { addToMap } from "../helpers/addToMap"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { createSearch } from "../helpers/createSearch"
import { getToday } from "../helpers/getToday"
import { runRequest } from "../helpers/runRequest"
import { type PageOutcome, status } from "../helpers/status"
import { withAccount } from "../helpers/withAccount"
import { withEnvironment } from "../helpers/withEnvironment"
import { withPagination } from "../helpers/withPagination"
import { withRootStore } from "../helpers/withRootStore"
import type { MembershipTypeSnapshot } from "../membership/MembershipTypeModel"
import { type Activity, ActivityModel, type ActivitySnapshot } from "./ActivityModel"
import { type CalendarFeedItem, getCalendarFeed, isDateSectionHeaderData } from "./getCalendarFeed"

/** Whether the student has something coming up: "dontknow" while no student is signed in to look for. */
const UpcomingActivitiesModel = types.enumeration("HasUpcomingActivities", [
  "initializing",
  "dontknow",
  "yes",
  "no",
])

/**
 * Derived from the enumeration, so that a value added there is known to the type as well.
 */
export type HasUpcomingActivities = typeof UpcomingActivitiesModel.Type

/**
 * Sorts in place, which is fine for the filtered copies it is used on. Activities with the same
 * start keep the order in which they came.
 */
const byStart = (a: Activity, b: Activity) => a.startDate.getTime() - b.startDate.getTime()

/** Every activity that the app has come across, whichever list or screen loaded it. */
export const ActivityStoreModel = types
  .model("ActivityStore", {
    /** In the order in which they came. */
    activityMap: types.map(ActivityModel),
    hasUpcomingActivities: types.optional(UpcomingActivitiesModel, "initializing"),
    searchResultKeys: types.array(types.string),
    /** Where the next page of the calendar begins. */
    lastActivityKey: types.maybe(types.string),
  })
  .volatile(status("getCalendar"))
  .volatile(status("getSavedActivities"))
  .volatile(status("getActivitiesByDepartment"))
  .volatile(status("searchActivities"))
  .volatile(status("getActivity"))
  /** The day for which the calendar's first page was asked. */
  .volatile((): { calendarStart?: number } => ({ calendarStart: undefined }))
  .extend(withAccount)
  .extend(withEnvironment)
  .extend(withRootStore)
  .extend(withPagination({ offsetIncrement: 10, initialOffsetIncrement: 5 }))
  .views((self) => ({
    get activities(): Activity[] {
      return [...self.activityMap.values()]
    },
    get activityCount(): number {
      return self.activityMap.size
    },
    // Takes undefined so that callers can pass on an optional key; that and an empty key find
    // nothing.
    activityByKey(key: string | undefined): Activity | undefined {
      return key ? self.activityMap.get(key) : undefined
    },
    get searchResult(): Activity[] {
      // Keys are looked up on reading, in the order of the reply. A key without an activity in the
      // map is left out.
      return self.searchResultKeys.map((key) => self.activityMap.get(key)).filter(isNotNull)
    },
    getCalendarPaginationConfig({ firstPage }: { firstPage: boolean }): CalendarQuery {
      const limit = self.offsetIncrement
      // Without a key to go on from, a next page is asked for by date, just like a first one.
      if (!firstPage && self.lastActivityKey) return { limit, lastActivity: self.lastActivityKey }

      const today = getToday()
      // Reaches back so that activities still running are included. On 11 May the query asks for a
      // start from 27 April and an end from 11 May on.
      const leastStartDate = today.subtract(2, "weeks").valueOf()
      return { limit, leastStartDate, leastEndDate: today.valueOf() }
    },
  }))
  .views((self) => ({
    // Being in the calendar is a flag on the activity, so pages add up without a list of their own
    // and are ordered by start, not by page.
    get calendar(): Activity[] {
      return self.activities.filter(({ isCalendarItem }) => isCalendarItem).sort(byStart)
    },
    get savedActivities(): Activity[] {
      return self.activities.filter(({ isSaved }) => isSaved)
    },
    /** All that the department hosts, alone or with others, by start. */
    activitiesByDepartment(departmentKey: string): Activity[] {
      const isHost = ({ hosts }: Activity) => hosts.some(({ key }) => key === departmentKey)
      return self.activities.filter(isHost).sort(byStart)
    },
  }))
  .views((self) => ({
    get hasCalendar(): boolean {
      return self.calendar.length > 0
    },
    /** The calendar begins with an earlier day than today. Never cached: a phone that wakes up learns it at once. */
    isCalendarOutdated(): boolean {
      // Without a loaded first page there is nothing to be outdated. A calendar asked for on 11
      // May becomes outdated once getToday gives 12 May.
      return self.calendarStart !== undefined && getToday().isAfter(self.calendarStart)
    },
    get showBoosterCarousel(): boolean {
      // While no account is there, career content counts as turned off.
      const hasCareerEnabled = self.account?.hasCareerEnabled ?? false
      return (
        self.calendar.length > 0 && hasCareerEnabled && self.rootStore.companyAdStore.hasCarouselCompanyAds
      )
    },
  }))
  .views((self) => ({
    get calendarFeed(): CalendarFeedItem[] {
      // This is the imported function that builds rows. The action of the same name, which loads
      // pages, is reached through self.
      return getCalendarFeed({
        activities: self.calendar,
        ads: self.rootStore.companyAdStore.sneakyCompanyAdList,
        hasCarousel: self.showBoosterCarousel,
      })
    },
  }))
  .views((self) => ({
    /** Where the date headers stand in the calendar feed. */
    get calendarDateSectionIndicies(): number[] {
      // The rows header, activity, activity, header give [0, 3].
      return self.calendarFeed.flatMap((item, index) => (isDateSectionHeaderData(item) ? [index] : []))
    },
  }))
  .actions((self) => ({
    setHasUpcomingActivities(value: HasUpcomingActivities) {
      self.hasUpcomingActivities = value
    },
    addActivity(snapshot: ActivitySnapshot): void {
      addToMap(self.activityMap, snapshot)
    },
    /** Hands on what activities refer to. */
    setExternalData(departments: DepartmentSnapshot[], membershipTypes: MembershipTypeSnapshot[]): void {
      self.rootStore.departmentStore.addDepartments(departments)
      self.rootStore.membershipStore.addMembershipTypes(membershipTypes)
    },
    // Drops the keys only. The activities that were found stay in the map, where other lists may
    // show them.
    clearSearchResult() {
      self.searchResultKeys.clear()
    },
  }))
  .actions((self) => ({
    /** A new calendar replaces the held one. Its activities stay in the store. */
    addActivities(snapshots: ActivitySnapshot[], isNewCalendar: boolean = false): void {
      // The old flags must go before the new activities come in. The other way round, the page
      // that has just arrived would lose its flags too.
      if (isNewCalendar) self.calendar.forEach((activity) => activity.setIsCalendarItem(false))
      snapshots.forEach(self.addActivity)
    },
  }))
  .actions((self) => ({
    setSearchResult(snapshots: ActivitySnapshot[]) {
      // The activities go in before their keys, so that searchResult can find each of them.
      self.addActivities(snapshots)
      self.searchResultKeys.replace(snapshots.map(({ key }) => key))
    },
    /** Loads the next page of the calendar, or the first one again. */
    getCalendarFeed: asyncAction(self, function* (firstPage: boolean = false): Flow<PageOutcome> {
      // A refresh may go past the last page, but not past a load that is under way: then it also
      // returns undefined and sends nothing.
      if (self.getCalendarStatus === "pending" || (!firstPage && self.onLastPage)) return undefined

      // Made once and kept for the callback, so that calendarStart is the day that was asked for,
      // even if midnight passes before the reply.
      const query = self.getCalendarPaginationConfig({ firstPage })
      return yield* runRequest(self, "getCalendar", fetchCalendar(query), (page) => {
        // Paging starts over only now that the new first page is here. After a failed refresh, the
        // held calendar can still be continued from where it stood.
        if (firstPage) self.reread()
        // Only a query by date has this field. A page that continues from a key leaves the
        // calendar's day as it is.
        if ("leastEndDate" in query) self.calendarStart = query.leastEndDate
        self.lastActivityKey = page.lastActivityKey
        // Counts what the server sent, not what could be read. Otherwise a page with one
        // unreadable activity would look short and be taken for the last.
        self.flipPage(page.receivedCount)
        self.addActivities(page.activities, firstPage)
      })
    }),
  }))
  .actions((self) => ({
    refreshCalendarFeed: () => self.getCalendarFeed(true),
    getActivityByKey: asyncAction(self, (key: string) =>
      runRequest(self, "getActivity", getActivity(key), ({ activity, departments, membershipTypes }) => {
        // Comes first, so that what the activity refers to is handed on before the activity itself
        // appears.
        self.setExternalData(departments, membershipTypes)
        self.addActivity(activity)
      }),
    ),
    /** A silent load leaves the status alone. */
    getSavedActivities: asyncAction(self, (isSilent: boolean = false) => {
      // For a silent load, a throwaway object takes the status changes in place of the store. It
      // needs env for the request, while the activities still go into the store through the
      // callback.
      const operation = isSilent ? { env: self.env, ...status("getSavedActivities")() } : self
      return runRequest(operation, "getSavedActivities", getSavedActivities, ({ activities }) =>
        self.addActivities(activities),
      )
    }),
    getActivitiesByDepartment: asyncAction(self, (departmentKey: string) =>
      runRequest(
        self,
        "getActivitiesByDepartment",
        getActivitiesByDepartment(departmentKey),
        ({ activities }) => self.addActivities(activities),
      ),
    ),
    search: createSearch(self, "searchActivities", searchActivities, ({ activities }) =>
      self.setSearchResult(activities),
    ),
  }))
