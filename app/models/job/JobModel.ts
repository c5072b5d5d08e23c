/*
 * Holds one job with its saved, visited and feed state, and builds its behaviour in layers, since
 * a block finds on `self` just what earlier ones added. Views work out labels, offices and record
 * data, reaching other stores through the root store, and `withRecords` draws on them for event
 * records. Newer records come in through `setSelf`, which merges them with the held snapshot so
 * that a partial one doesn't wipe what is known. Saving flips `saved` locally before the server is
 * asked.
 */
import { getSnapshot, type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { createJobInteraction, type JobInteraction } from "@/services/api/job/createJobInteraction"
import { saveJobs } from "@/services/api/job/saveJobs"
import { unsaveJobs } from "@/services/api/job/unsaveJobs"
import { logger, type RecordContextValue } from "@/utils/logger/LoggerIndex"
import { createDynamicLink } from "@/utils/navigation/links/createDynamicLink"

import { EmploymentTypeModel } from "../career-filter/EmploymentTypeModel"
import { getWorkModelLabel } from "../career-filter/getWorkModelLabel"
import { WorkModelModel } from "../career-filter/WorkModelModel"
import type { OfficeLocation } from "../company/OfficeLocationModel"
import { OfficeReferencesModel } from "../company/OfficeReferencesModel"
import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { createToggle } from "../helpers/createToggle"
import { getTimeFromNow } from "../helpers/getTimeFromNow"
import { isAccepted } from "../helpers/isAccepted"
import { modelAsserter } from "../helpers/modelAsserter"
import { sendToggles } from "../helpers/sendToggles"
import { shareLink } from "../helpers/shareLink"
import { withEnvironment } from "../helpers/withEnvironment"
import { withRecords } from "../helpers/withRecords"
import { withRootStore } from "../helpers/withRootStore"
import { ImageSourceModel } from "../value/ImageSourceModel"
import { getJobLoggermeta } from "./getJobLoggermeta"
import { JobDetailsModel } from "./JobDetailsModel"

const JobFieldsModel = types.model("Job", {
  key: types.identifier,
  companyKey: types.string,
  companyLogo: ImageSourceModel,
  companyName: types.string,
  coverImage: ImageSourceModel,
  employmentType: EmploymentTypeModel,
  /** The place in the job feed, from 1. Jobs that aren't in it have 0. */
  feedIndex: types.optional(types.integer, 0),
  locations: types.maybeNull(OfficeReferencesModel),
  saved: types.boolean,
  /** When the job was published. */
  startDate: types.Date,
  title: types.string,
  /** The student has opened the job from the job feed in this run. */
  visited: false,
  workModel: WorkModelModel,
  /** There once the full record has been loaded. */
  details: types.maybe(JobDetailsModel),
})

/**
 * Derived from the bare fields because the views of `JobModel` name this type; taken from
 * `JobModel`, it would depend on itself.
 */
export type JobSnapshot = SnapshotIn<typeof JobFieldsModel>

/** A position that a company advertises. */
export const JobModel = JobFieldsModel.extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    // Until the details and their company are there, the second argument is undefined and
    // `getJobLoggermeta` falls back to the company key and name of the job itself.
    get loggermeta() {
      return getJobLoggermeta(getSnapshot<JobSnapshot>(self), self.details?.company?.loggermeta)
    },
    get locationList(): OfficeLocation[] | null {
      return self.locations && self.rootStore.officeLocationStore.officesOf(self.locations)
    },
    locationByKey(key: string): OfficeLocation | null {
      return self.rootStore.officeLocationStore.officeAmong(self.locations, key)
    },
    get showWorkModelBadge(): boolean {
      return self.workModel !== "onsite"
    },
    get workModelLabel(): string {
      return getWorkModelLabel(self.workModel)
    },
    /** Whether the job was published after the student's last visit, if there was one. */
    isNew(lastVisit?: Date | null): boolean {
      // The comparison is strict: with a last visit at 2000, a job from 2000 is old and one from
      // 3000 is new.
      return !lastVisit || self.startDate > lastVisit
    },
    get timeSincePublished(): string {
      return getTimeFromNow(self.startDate, self.rootStore.settingsStore.language)
    },
  }))
  .views((self) => ({
    get hasLocations(): boolean {
      // False both for null `locations` and for an empty list.
      return Boolean(self.locationList?.length)
    },
    get defaultViewRecordTarget() {
      return "job"
    },
  }))
  .extend(
    withRecords((self) => ({
      target: self.defaultViewRecordTarget,
      entities: { rootCompanyKeys: [self.companyKey], jobKey: self.key },
      metadata: self.loggermeta,
    })),
  )
  .actions((self) => ({
    // Changes the local state and sends nothing; `toggleSaved` and the toggle below build on it.
    toggleLocalSaved() {
      self.saved = !self.saved
    },
    setVisited(visited = true) {
      self.visited = visited
    },
    leaveFeed() {
      // Zero takes the job out of the store's `feedJobs` and also lets `setSelf` accept a new
      // place, as it keeps a held one that isn't zero.
      self.feedIndex = 0
    },
    async recordInteraction(action: JobInteraction): Promise<void> {
      logger.log(`Record job interaction: ${action}`)
      const interaction = { jobKey: self.key, createUserInteractWithJobDto: { action } }
      await isAccepted(self.env, createJobInteraction(interaction))
    },
  }))
  .actions((self) => {
    // Made once per job, so that `setSelf` and `toggleSaved` work with the same toggle.
    const saveToggle = createToggle(() => self.saved, self.toggleLocalSaved)
    return {
      /** Takes over a newer record. What it leaves out stays. */
      setSelf(snapshot: JobSnapshot) {
        // Read before the new snapshot is applied, for the merge needs the old values. A held
        // place 3 wins over an incoming 0 or 7, while a held 0 gives way to 7. Offices add up by
        // key, and `visited` never goes back to false here.
        const held = getSnapshot<JobSnapshot>(self)
        applyCheckedSnapshot(self, {
          ...snapshot,
          details: snapshot.details ?? held.details,
          feedIndex: held.feedIndex || snapshot.feedIndex,
          locations: { ...held.locations, ...snapshot.locations },
          saved: saveToggle.keep(snapshot.saved),
          visited: held.visited || snapshot.visited,
        })
      },
      /** Shows at once. */
      toggleSaved: asyncAction(self, function* (): Flow {
        logger.log("toggleSaved")
        // The flip has to come before `saved` is read below: that value is the new state, which
        // picks the record's action and the request to send.
        self.toggleLocalSaved()
        const { saved, key } = self
        void self.record({ element: "btn_fav", action: saved ? "tgln" : "tglf" })
        // Not awaited, so the save request doesn't wait for it. Unsaving sends no interaction.
        if (saved) void self.recordInteraction("save")
        yield sendToggles(self, [saveToggle], saved, saved ? saveJobs([key]) : unsaveJobs([key]))
      }),
      share: asyncAction(self, (context: RecordContextValue) => {
        const { key, title, companyLogo } = self
        logger.log(`shareJob with key ${key}`)
        const socialMeta = { title, imageUrl: companyLogo.url.lg }
        return shareLink(self, {
          type: "job",
          name: "this job",
          createLink: () => createDynamicLink({ page: "job", key, socialMeta }),
          logShare: logger.analytics.logShareJob,
          context,
        })
      }),
    }
  })

export interface Job extends Instance<typeof JobModel> {}
export type FullJob = Job & { details: NonNullable<Job["details"]> }

export const isJob = modelAsserter(JobModel)

/**
 * Once true for a job, this outlasts later partial records, as `setSelf` keeps the held details
 * when a snapshot has none.
 */
export const isFullJob = (value: unknown): value is FullJob => isJob(value) && Boolean(value.details)
