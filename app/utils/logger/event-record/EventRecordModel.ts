/*
 * Describes an event record twice: as a model that checks and stores it, and as the plain type
 * that callers fill in. Snapshots of the model are what gets saved and mapped for the server.
 */
import { type SnapshotIn, types } from "mobx-state-tree"

/**
 * May be left out, but null doesn't fit.
 */
const key = types.maybe(types.string)
const keys = types.maybe(types.array(types.string))

/** The entities that a record is about. */
const EntityKeysModel = types.model("EntityKeys", {
  rootCompanyKeys: keys,
  rootDepartmentKeys: keys,
  rootUserKeys: keys,
  activityKey: key,
  announcementKey: key,
  companyAdKey: key,
  companyProfileKey: key,
  companyQrKey: key,
  jobKey: key,
  membershipTypeKey: key,
  membershipPeriodKey: key,
  notificationKey: key,
  offerKey: key,
  officeLocationKey: key,
  orgNodeKey: key,
  perkKey: key,
  postKey: key,
  postCommentKey: key,
  subjectAreaKey: key,
  ticketKey: key,
  ticketTypeKey: key,
  userSurveyKey: key,
  userKey: key,
})

/**
 * Flat values and lists of strings. A nested object matches none of these.
 */
const MetadataValueModel = types.union(
  types.string,
  types.array(types.string),
  types.number,
  types.boolean,
  types.null,
  types.undefined,
)

/**
 * The type is the one required field. Metadata that is left out turns into null in the snapshot.
 */
export const EventRecordModel = types.model("EventRecord", {
  type: types.enumeration(["impression", "engagement", "application", "system", "load"]),
  context: types.maybe(types.maybeNull(types.string)),
  entities: types.maybe(EntityKeysModel),
  metadata: types.maybeNull(types.map(MetadataValueModel)),
  action: types.maybe(types.string),
  element: types.maybe(types.string),
  target: types.maybe(types.string),
})

export type RecordMetadata = Record<string, string | string[] | number | boolean | null | undefined>

/**
 * Callers give metadata as a plain object, typed by `RecordMetadata` in place of the map's own
 * input type.
 */
export type EventRecord = Omit<SnapshotIn<typeof EventRecordModel>, "metadata"> & {
  metadata?: RecordMetadata | null
}
