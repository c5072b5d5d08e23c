/*
 * Keeps a batch of event records and sends it every 2 s once the sign-in status is known. A flush
 * takes the whole batch out first, so records made during the request gather in a new one; a
 * failure worth another try puts the old ones back. The status picks the route of each request,
 * and a count of sign-outs keeps records from returning to a batch after their user has left.
 * State is changed after an await only through other actions, as MobX-State-Tree demands.
 */
import { getEnv, getSnapshot, type Instance, type SnapshotOut, types } from "mobx-state-tree"

import type { Api, RequestConfig } from "@/services/api/ApiIndex"
import { dispatchUserActionEvent } from "@/services/api/event-record/dispatchUserActionEvent"
import type { EventRecordDto } from "@/services/api/event-record/EventRecordDto"
import { recordEvents } from "@/services/api/event-record/recordEvents"
import { recordOffSessionEvents } from "@/services/api/event-record/recordOffSessionEvents"
import { Time } from "@/utils/Time"

import { createAppEventDtoMapper } from "../event-record/createAppEventDtoMapper"
import { type EventRecord, EventRecordModel } from "../event-record/EventRecordModel"
import { shouldSaveBatchOnError } from "./shouldSaveBatchOnError"

const FLUSH_INTERVAL = 2 * Time.SECOND
const INSTANT_TIMEOUT = 2 * Time.SECOND
/**
 * Bounds the memory and the stored copy when sending keeps failing.
 */
const BATCH_LIMIT = 1000

const AuthStatusModel = types.enumeration(["pending", "unauthenticated", "authenticated"])
const BatchModel = types.array(EventRecordModel)

type UserAction = { action: string; targetKey?: string | null; metadata?: Record<string, unknown> | null }

/** Collects event records and sends them in batches. Nobody hears of its failures. */
export const LoggerServiceModel = types
  .model("LoggerService", {
    authStatus: types.optional(AuthStatusModel, "pending"),
    batch: BatchModel,
  })
  .volatile(() => ({ signOutCount: 0 }))
  .views((self) => ({
    get api() {
      return getEnv<{ api: Pick<Api, "call"> }>(self).api
    },
  }))
  .actions((self) => {
    // When each record of the batch was made, as a count: a batch that is put back stands behind newer records.
    let ages = self.batch.map((_, index) => index)
    // The next age to give out. `ages[i]` belongs to `batch[i]`, so every change to one list must
    // be made to the other.
    let count = ages.length

    // Goes by age, not position: with ages 999, 0, 1, … the record to drop is the second. Ages are
    // distinct, so the lowest one names one record.
    const dropOldest = () => {
      while (ages.length > BATCH_LIMIT) {
        const oldest = ages.indexOf(Math.min(...ages))
        ages.splice(oldest, 1)
        self.batch.splice(oldest, 1)
      }
    }

    return {
      addToBatch(records: EventRecord | EventRecord[]) {
        const added = Array.isArray(records) ? records : [records]
        // The batch comes first: if it refuses a record by throwing, `ages` hasn't grown and the
        // two still match.
        self.batch.push(...added)
        ages.push(...added.map(() => count++))
        dropOldest()
      },
      /** Empties the batch. The result puts its records back. */
      takeBatch() {
        // The snapshot is taken before `clear`, and remains readable when the records have left
        // the tree.
        const taken = { records: getSnapshot(self.batch), ages }
        self.batch.clear()
        // A new array, since the taken one belongs to the result now.
        ages = []
        return taken
      },
      putBack(taken: { records: readonly SnapshotOut<typeof EventRecordModel>[]; ages: number[] }) {
        self.batch.push(...taken.records)
        // The old ages come back along with the records, so they still count as older than what
        // was added meanwhile.
        ages.push(...taken.ages)
        dropOldest()
      },
      /** Takes over the batch of a stored state, ahead of what is there. */
      setSelf({ batch }: { batch: unknown[] }) {
        if (!BatchModel.is(batch)) throw new Error("The stored event records can't be read")
        // Stored records get ages below all present ones. With none below 0, two stored records
        // get -2 and -1, which keeps their own order.
        const oldest = Math.min(0, ...ages)
        self.batch.unshift(...batch)
        ages.unshift(...batch.map((_, index) => oldest - batch.length + index))
        dropOldest()
      },
    }
  })
  .actions((self) => ({
    async eventDispatch(events: EventRecordDto[], requestConfig?: RequestConfig) {
      try {
        return self.authStatus === "authenticated"
          ? await self.api.call(recordEvents(events), requestConfig)
          : await self.api.call(recordOffSessionEvents(events, requestConfig))
      } catch {
        // This kind isn't kept for another try: a request that throws loses its records.
        return { kind: "unknown", temporary: true } as const
      }
    },
    async dispatchUserActionEvent({ action, targetKey = null, metadata = null }: UserAction) {
      try {
        await self.api.call(dispatchUserActionEvent({ action, targetKey, metadata }))
      } catch {
        // A user action is told once or never.
      }
    },
  }))
  .actions((self) => ({
    setIsAuthenticated(status: Instance<typeof AuthStatusModel> = "unauthenticated") {
      // Read before the status changes. Moving from "pending" to signed out isn't leaving.
      const hasLeft = self.authStatus === "authenticated" && status !== "authenticated"
      self.authStatus = status
      if (!hasLeft) return

      // Records that were kept for another try would go out in the next student's name.
      self.signOutCount++
      // The status has already changed, so these go out without a session. The result isn't looked
      // at: they get this one try.
      const { records } = self.takeBatch()
      if (records.length > 0) void self.eventDispatch(records.map(createAppEventDtoMapper))
    },
    async recordEvents() {
      if (self.batch.length === 0) return

      // Remembered from before the request; a different count afterwards means that the user has
      // signed out, and the records are dropped.
      const { signOutCount } = self
      const taken = self.takeBatch()
      const result = await self.eventDispatch(taken.records.map(createAppEventDtoMapper))
      if (shouldSaveBatchOnError(result) && signOutCount === self.signOutCount) self.putBack(taken)
    },
    async instantRecord(record: EventRecord) {
      try {
        // Passing through the model fills in defaults, such as null metadata, that the mapper
        // relies on.
        const event = createAppEventDtoMapper(getSnapshot(EventRecordModel.create(record)))
        const { signOutCount } = self
        const result = await self.eventDispatch([event], { timeout: INSTANT_TIMEOUT })
        // After a failure worth another try, the record joins the batch and leaves with a later
        // flush.
        if (shouldSaveBatchOnError(result) && signOutCount === self.signOutCount) self.addToBatch(record)
      } catch {
        // The record is lost, and its caller goes on.
      }
    },
  }))
  .actions((self) => ({
    afterCreate() {
      setInterval(() => {
        // Until the status is known, the right route isn't either, so records wait.
        if (self.authStatus !== "pending") void self.recordEvents()
      }, FLUSH_INTERVAL)
    },
  }))

export type LoggerService = Instance<typeof LoggerServiceModel>
