/*
 * Keeps one user's record and the pages of companies and departments that the user follows. A page
 * is loaded by an action that asks for the next stretch of the list. When the reply comes, the
 * action moves the offset, hands the full records to the root store's company or department store,
 * and then adds their keys to the user's own list. Those lists hold references, so the order of
 * these steps matters. Newer records of the user are merged in by `setSelf`, field by field.
 */
import { applySnapshot, getSnapshot, type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { getFollowedCompanies } from "@/services/api/user/getFollowedCompanies"
import { getFollowedDepartments } from "@/services/api/user/getFollowedDepartments"
import { definedFields } from "@/utils/definedFields"
import { getWatermark } from "@/utils/getWatermark"

import { CompanyModel } from "../company/CompanyModel"
import { DepartmentModel } from "../department/DepartmentModel"
import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { openReference } from "../helpers/openReference"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withNamedPagination } from "../helpers/withNamedPagination"
import { withRecords } from "../helpers/withRecords"
import { withRootStore } from "../helpers/withRootStore"
import { ContactDetailsModel } from "../value/ContactDetailsModel"
import { ImageSourceModel } from "../value/ImageSourceModel"
import { ZyrNodeModel } from "../zyr-node/ZyrNodeModel"

/**
 * A count of undefined means that no record has told it yet, which is not the same as 0. A
 * nullable field that a snapshot leaves out starts as null, and a list that it leaves out starts
 * empty.
 */
const UserFieldsModel = types.model("User", {
  key: types.identifier,
  profilePicture: types.maybeNull(ImageSourceModel),
  firstName: types.string,
  lastName: types.string,
  bio: types.maybeNull(types.string),
  contactDetails: types.maybe(ContactDetailsModel),
  /** Where the user studies. */
  zyrNode: types.maybeNull(openReference(ZyrNodeModel)),
  departmentFollowCount: types.maybe(types.number),
  companyFollowCount: types.maybe(types.number),
  verifiedStudentUntil: types.maybeNull(types.Date),
  /** Those read so far. */
  followedCompanies: types.array(types.safeReference(CompanyModel, { acceptsUndefined: false })),
  followedDepartments: types.array(types.safeReference(DepartmentModel, { acceptsUndefined: false })),
})

/**
 * Taken from the bare fields, before the request status and the helpers are added, so callers pass
 * record data only.
 */
export type UserSnapshot = SnapshotIn<typeof UserFieldsModel>

/** Another user. Those who have only come with a list lack all but their name and picture. */
export const UserModel = UserFieldsModel.volatile(status("getFollowedDepartments"))
  .volatile(status("getFollowedCompanies"))
  .extend(withEnvironment)
  .extend(withRootStore)
  .extend(withNamedPagination("followedCompanies", 10))
  .extend(withNamedPagination("followedDepartments", 10))
  .views((self) => ({
    get fullName(): string {
      return `${self.firstName} ${self.lastName}`
    },
    get avatarFallback() {
      // The watermark comes from the key, so it stays the same when the user's name changes.
      return { text: self.firstName, watermark: getWatermark(self.key) }
    },
    get loggerMeta() {
      return {}
    },
  }))
  .extend(withRecords((self) => ({ entities: { rootUserKeys: [self.key] }, metadata: self.loggerMeta })))
  .actions((self) => ({
    /** Takes over a newer record. What it leaves out stays. */
    setSelf(snapshot: UserSnapshot) {
      // The later spread wins, so only fields with a value replace the old ones. With a known
      // department count of 12, a list record that has a new last name but no count changes the
      // name and leaves the 12.
      applyCheckedSnapshot(self, { ...getSnapshot(self), ...definedFields(snapshot) })
    },
    addFollowedCompanies(companies: readonly { key: string }[]) {
      const keys = companies.map(({ key }) => key)
      // The snapshot of a reference is its key, so the old list can be read as plain keys and
      // written back with the new ones behind it.
      applySnapshot(self.followedCompanies, [...getSnapshot(self.followedCompanies), ...keys])
    },
    addFollowedDepartments(departments: readonly { key: string }[]) {
      const keys = departments.map(({ key }) => key)
      applySnapshot(self.followedDepartments, [...getSnapshot(self.followedDepartments), ...keys])
    },
  }))
  .actions((self) => ({
    /** Loads the next page of the companies that the user follows. */
    getFollowedCompanies: asyncAction(self, function* (): Flow {
      // A second call during a running request would read the same offset and add the same page
      // twice, so it ends here.
      if (self.getFollowedCompaniesStatus === "pending") return

      const { followedCompaniesOffsetIncrement: limit, followedCompaniesCurrentOffset: offset } = self
      const request = getFollowedCompanies({ userKey: self.key, limit, offset })
      yield* runRequest(self, "getFollowedCompanies", request, (reply) => {
        // The page is counted by what arrived, not by the limit: a last page of 2 counts as 2.
        self.followedCompaniesFlipPage(reply.companies.length)
        // The companies must be in their store before their keys are added below, because a safe
        // reference that finds no target is dropped from the list.
        self.rootStore.companyStore.takeCompanies(reply, "usr")
        self.addFollowedCompanies(reply.companies)
      })
    }),
    /** Loads the next page of the departments that the user follows. */
    getFollowedDepartments: asyncAction(self, function* (): Flow {
      // The same guard as for companies, with a status of its own, so both lists can load at the
      // same time.
      if (self.getFollowedDepartmentsStatus === "pending") return

      const { followedDepartmentsOffsetIncrement: limit, followedDepartmentsCurrentOffset: offset } = self
      const request = getFollowedDepartments({ userKey: self.key, limit, offset })
      yield* runRequest(self, "getFollowedDepartments", request, ({ departments }) => {
        self.followedDepartmentsFlipPage(departments.length)
        // Comes before the keys for the same reason as with companies: the references need
        // something to point to.
        self.rootStore.departmentStore.addDepartments(departments)
        self.addFollowedDepartments(departments)
      })
    }),
  }))

export interface User extends Instance<typeof UserModel> {}
