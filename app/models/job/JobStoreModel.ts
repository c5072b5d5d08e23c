import { types } from "mobx-state-tree"

import type { HttpClient } from "@/services/api/ApiIndex"
import { getJob } from "@/services/api/job/getJob"
import { getJobsByCompany } from "@/services/api/job/getJobsByCompany"
import { getJobsByFilter } from "@/services/api/job/getJobsByFilter"
import { getJobsByKeys } from "@/services/api/job/getJobsByKeys"
import { getSavedJobs } from "@/services/api/job/getSavedJobs"
import { isNotNull } from "@/utils/isNotNull"
import { logger } from "@/utils/logger/LoggerIndex"
import { buildContext } from "@/utils/records/buildContext"

import { createFilteredFeed } from "../career-filter/createFilteredFeed"
import {
  type OfficeLocation,
  OfficeLocationModel,
  type OfficeLocationSnapshot,
} from "../company/OfficeLocationModel"
import type { OfficePlace } from "../company/OfficeLocationStoreModel"
import { addToMap } from "../helpers/addToMap"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { openReference } from "../helpers/openReference"
import { runRequest } from "../helpers/runRequest"
import { type RequestOutcome, status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withPagination } from "../helpers/withPagination"
import { withRootStore } from "../helpers/withRootStore"
import { getJobLoggermeta } from "./getJobLoggermeta"
import { type Job, JobModel, type JobSnapshot } from "./JobModel"
import { JobViewabilityModule } from "./JobViewabilityModule"

/** How many jobs a company's page shows. It asks for one more, to know whether there are others. */
export const COMPANY_DETAIL_JOB_MAX_DISPLAY_COUNT = 3

const moduleKeyOf = (listKey: string) => `job-viewability-module_${listKey}`

/** An office on the map, with a job that is done there. */
export type JobMapLocation = OfficePlace & { job: Job }

const ModalJobModel = types.model("ModalJob", {
  job: openReference(JobModel),
  /** The office that was pressed on the map. */
  selectedLocation: openReference(OfficeLocationModel),
})

/** Every job that has come in since the sign-in, and the feed of those that suit the career filter. */
export const JobStoreModel = types
  .model("JobStore", {
    jobs: types.map(JobModel),
    /** What the job sheet shows. */
    modalJob: types.maybe(ModalJobModel),
    /** The visit before the current one. Jobs that were published since are marked as new. */
    persistedLastJobsVisitDate: types.maybeNull(types.Date),
    visitedJobsTab: false,
    viewabilityModules: types.map(JobViewabilityModule),
    jobAdsFeedModuleIsViewable: false,
    homeFeedReferences: types.array(openReference(JobModel)),
    /** The next load of the feed starts it over. */
    shouldRefreshFeed: false,
  })
  .volatile(status("getJobFeed"))
  .volatile(status("getMapJobs"))
  .volatile(status("getJobsByKeys"))
  .volatile(status("getJobsByCompany"))
  .volatile(status("getSavedJobs"))
  .volatile(status("getJob"))
  .extend(withEnvironment)
  .extend(withRootStore)
  .extend(withPagination({ offsetIncrement: 10, initialOffsetIncrement: 5, isFirstPageShared: true }))
  .views((self) => ({
    /** In the order in which they came. */
    get jobList(): Job[] {
      return [...self.jobs.values()]
    },
    get jobCount(): number {
      return self.jobs.size
    },
    jobByKey(key?: string): Job | undefined {
      return key ? self.jobs.get(key) : undefined
    },
    viewabilityModuleByKey(listKey: string) {
      return self.viewabilityModules.get(moduleKeyOf(listKey))
    },
    /** The jobs in the home feed's carousel that are on screen. */
    get viewableHomeFeedJobs(): Job[] {
      return self.homeFeedReferences.filter(isNotNull)
    },
  }))
  .views((self) => ({
    get feedJobs(): Job[] {
      return self.jobList
        .filter(({ feedIndex }) => feedIndex !== 0)
        .sort((one, other) => one.feedIndex - other.feedIndex)
    },
    /** The latest first. */
    get savedJobs(): Job[] {
      return self.jobList
        .filter(({ saved }) => saved)
        .sort((one, other) => other.startDate.getTime() - one.startDate.getTime())
    },
    /** In the store's order, not in that of the keys. */
    jobsByKeys(keys: readonly string[]): Job[] {
      return self.jobList.filter(({ key }) => keys.includes(key))
    },
    jobsByCompanyKey(companyKey: string): Job[] {
      return self.jobList.filter((job) => job.companyKey === companyKey)
    },
  }))
  .views((self) => ({
    get feedJobCount(): number {
      return self.feedJobs.length
    },
    get filteredLocations(): JobMapLocation[] {
      const { officeLocationStore } = self.rootStore
      return self.feedJobs.flatMap((job) =>
        officeLocationStore.placesOf(job.locations).map((place) => ({ ...place, job })),
      )
    },
    /** How many jobs of the feed were published since the student last looked at the jobs. */
    get unglancedJobCount(): number {
      const lastVisit = self.rootStore.accountService.account?.config.lastJobsVisitDate
      return self.feedJobs.filter((job) => job.isNew(lastVisit)).length
    },
  }))
  .views((self) => ({
    /** With a "+" while there may be more. */
    get feedJobCountLabel(): string {
      return `${self.feedJobCount}${self.onLastPage ? "" : "+"}`
    },
  }))
  .actions((self) => ({
    /** The context is where in the app the job has been asked for. */
    addJob(snapshot: JobSnapshot, context?: string): void {
      const { key, companyKey, details } = snapshot
      const held = self.jobs.get(key)
      const bringsDetails = Boolean(details) && !held?.details
      logger.recordLoad({
        action: !held || bringsDetails ? "initial" : "refresh",
        element: details ? "full" : "partial",
        target: "job",
        context,
        entities: { rootCompanyKeys: [companyKey], jobKey: key },
        metadata: getJobLoggermeta(snapshot),
      })
      addToMap(self.jobs, snapshot)
      if (bringsDetails) void self.rootStore.companyStore.getCompany({ companyKey })
    },
    addOfficeLocations(snapshots: OfficeLocationSnapshot[]): void {
      self.rootStore.officeLocationStore.addOfficeLocations(snapshots)
    },
    setViewableHomeFeedJobs(keys: readonly string[]) {
      self.homeFeedReferences.replace(keys as unknown as Job[])
    },
    setJobAdsFeedModuleIsViewable(isViewable: boolean) {
      self.jobAdsFeedModuleIsViewable = isViewable
    },
    recordHomeFeedImpressions() {
      if (!self.jobAdsFeedModuleIsViewable) return
      const context = buildContext("hm_tb", "hm_fd", "job", "crsl")
      self.viewableHomeFeedJobs.forEach((job) => job.recordImpression({ element: "crd", context }))
    },
    setPersistedLastJobsVisitDate(date: Date | null) {
      self.persistedLastJobsVisitDate = date
    },
    setVisitedJobsTab(visited = true) {
      self.visitedJobsTab = visited
    },
    setModalJob(modalJob?: { job: Job; selectedLocation?: OfficeLocation }) {
      self.modalJob =
        modalJob &&
        ModalJobModel.create({ job: modalJob.job.key, selectedLocation: modalJob.selectedLocation?.key })
    },
    setShouldRefreshFeed(shouldRefresh: boolean) {
      self.shouldRefreshFeed = shouldRefresh
    },
    setViewabilityModule(listKey: string, context: string) {
      self.viewabilityModules.set(moduleKeyOf(listKey), { context, isViewable: true })
    },
  }))
  .actions((self) => ({
    /** With `refresh`, the feed then holds only what these jobs bring. */
    addJobs(snapshots: readonly JobSnapshot[], context?: string, refresh = false): void {
      if (refresh) self.feedJobs.forEach((job) => job.leaveFeed())
      snapshots.forEach((job) => self.addJob(job, context))
    },
  }))
  .actions((self) => ({
    /** Takes in what a reply brings: the offices first, which the jobs refer to. */
    takeJobs(
      reply: { jobs: JobSnapshot[]; officeLocations: OfficeLocationSnapshot[] },
      context?: string,
      refresh = false,
    ): void {
      self.addOfficeLocations(reply.officeLocations)
      self.addJobs(reply.jobs, context, refresh)
    },
  }))
  .actions((self) => {
    const { getFeed, getMap, updateFilter } = createFilteredFeed(self, {
      feed: "getJobFeed",
      map: "getMapJobs",
      request: getJobsByFilter,
      take(page, context, isFirstPage) {
        self.addJobs(page.jobs, context, isFirstPage)
        return page.receivedCount
      },
      empty: () => self.addJobs([], undefined, true),
    })
    return {
      getJobFeed: getFeed,
      getMapJobs: getMap,
      updateFilter,
      getJobsByKeys: asyncAction(self, (jobKeys: string[], context: string) =>
        runRequest(self, "getJobsByKeys", getJobsByKeys({ jobKeys }), (reply) =>
          self.takeJobs(reply, context),
        ),
      ),
      getJobsByCompany: asyncAction(
        self,
        (companyKey: string, context: string, limit: number = COMPANY_DETAIL_JOB_MAX_DISPLAY_COUNT + 1) =>
          runRequest(self, "getJobsByCompany", getJobsByCompany({ companyKey, offset: 0, limit }), (reply) =>
            self.takeJobs(reply, context),
          ),
      ),
      getSavedJobs: asyncAction(self, () =>
        runRequest(self, "getSavedJobs", getSavedJobs, (reply) => self.takeJobs(reply, "svd")),
      ),
      /** A job that the server doesn't know has been taken down: that is an answer, not a failure. */
      getJob: asyncAction(self, function* (jobKey: string): Flow<RequestOutcome> {
        let isGone = false
        const request = async (client: HttpClient) => {
          const result = await getJob({ jobKey })(client)
          isGone = result.kind === "not-found"
          return result
        }
        const outcome = yield* runRequest(self, "getJob", request, ({ job, officeLocations }) =>
          self.takeJobs({ jobs: [job], officeLocations }, buildContext("job", "detl")),
        )
        if (!isGone) return outcome
        return (self.getJobStatus = "done")
      }),
    }
  })
