/*
 * Builds six on/off matters and the five loads that bring their subjects into the stores. Each
 * matter pairs a reading of the app's store with a lookup in the server's state under the same
 * key, so that the two sides can be compared. A press goes through the store, and asserts that its
 * subject has been loaded, while a read gives `undefined` until then.
 */
import type { State } from "../../../../backend/createState"
import { keysOf, type KeysByUser } from "../../../../backend/data/follows"
import type { RootStore } from "../RootStore"
import { type Matter, pressed, type Topic } from "./Matter"

const DEPARTMENT = "fyris-robotik"
const COMPANY = "pixelverket"
const OFFER = "angan-coffee"
const JOB = "game-programmer"
const ACTIVITY = "club-night"

const RECORD = { context: "afternoon" }

const toggle = (
  name: string,
  key: string,
  keysAtServer: (state: State) => KeysByUser,
  read: (rootStore: RootStore) => boolean | undefined,
  press: (rootStore: RootStore, isOn: boolean) => Promise<unknown>,
): Matter<boolean> =>
  pressed({
    name,
    // The next value is the opposite of the one shown, so a shown `false` asks for `true`.
    invent: (_, shown) => !shown,
    read,
    press,
    // Being among the user's keys at the server is what counts as on, and a missing key gives
    // `false`, not `undefined`.
    find: (state, { userKey }) => keysOf(keysAtServer(state), userKey).has(key),
  })

export const followTopic: Topic = {
  matters: [
    toggle(
      "following of a department",
      DEPARTMENT,
      ({ follows }) => follows,
      ({ departmentStore }) => departmentStore.departmentByKey(DEPARTMENT)?.following,
      ({ departmentStore }) => departmentStore.departmentByKey(DEPARTMENT)!.toggleFollowing(),
    ),
    toggle(
      "following of a company",
      COMPANY,
      ({ companyFollows }) => companyFollows,
      ({ companyStore }) => companyStore.companyByKey(COMPANY)?.following,
      ({ companyStore }) => companyStore.companyByKey(COMPANY)!.toggleFollowing(RECORD),
    ),
    toggle(
      "connection to a company",
      COMPANY,
      ({ companyConnections }) => companyConnections,
      ({ companyStore }) => companyStore.companyByKey(COMPANY)?.isConnected,
      ({ companyStore }, isOn) => {
        // The other matters ignore the wished value and call a toggle. Here it picks the call:
        // `true` connects and `false` disconnects.
        const company = companyStore.companyByKey(COMPANY)!
        return isOn ? company.connect(RECORD) : company.disconnect(RECORD)
      },
    ),
    toggle(
      "saving of an offer",
      OFFER,
      ({ savedOffers }) => savedOffers,
      ({ offerStore }) => offerStore.offerByKey(OFFER)?.isSaved,
      ({ offerStore }) => offerStore.offerByKey(OFFER)!.toggleSaved(),
    ),
    toggle(
      "saving of a job",
      JOB,
      ({ savedJobs }) => savedJobs,
      ({ jobStore }) => jobStore.jobByKey(JOB)?.saved,
      ({ jobStore }) => jobStore.jobByKey(JOB)!.toggleSaved(),
    ),
    toggle(
      "saving of an event",
      ACTIVITY,
      ({ savedActivities }) => savedActivities,
      ({ activityStore }) => activityStore.activityByKey(ACTIVITY)?.isSaved,
      ({ activityStore }) => activityStore.activityByKey(ACTIVITY)!.toggleSaveActivity(),
    ),
  ],
  loads: [
    ({ departmentStore }) => departmentStore.getDepartment(DEPARTMENT),
    ({ companyStore }) => companyStore.getCompany({ companyKey: COMPANY }),
    ({ offerStore }) => offerStore.getOffer(OFFER),
    ({ jobStore }) => jobStore.getJob(JOB),
    ({ activityStore }) => activityStore.getActivityByKey(ACTIVITY),
  ],
}
