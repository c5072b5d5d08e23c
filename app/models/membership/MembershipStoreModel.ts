/*
 * Keeps membership types in one map by key and derives the lists from it, so a type that arrives
 * by several routes is held once. Requests pass their results through setExternalData or the add
 * actions, which merge them into the map; search also records its keys, and a claim is kept apart.
 * The feed is read page by page, with its position held by withPagination. Blocks of views and
 * actions are chained because each builds on members of the earlier ones.
 */
import { types } from "mobx-state-tree"

import { claimMembershipType } from "@/services/api/membership/claimMembershipType"
import { getMembershipApplications } from "@/services/api/membership/getMembershipApplications"
import { getMembershipFeed } from "@/services/api/membership/getMembershipFeed"
import { getMembershipsByDepartment } from "@/services/api/membership/getMembershipsByDepartment"
import { getOwnedMemberships } from "@/services/api/membership/getOwnedMemberships"
import { searchMemberships } from "@/services/api/membership/searchMemberships"
import { isNotNull } from "@/utils/isNotNull"

import type { DepartmentSnapshot } from "../department/DepartmentModel"
import { addToMap } from "../helpers/addToMap"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { checkType } from "../helpers/checkType"
import { createSearch } from "../helpers/createSearch"
import { runRequest } from "../helpers/runRequest"
import { type PageOutcome, type RequestOutcome, status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withPagination } from "../helpers/withPagination"
import { withRootStore } from "../helpers/withRootStore"
import { ClaimedMembershipModel } from "./ClaimedMembershipModel"
import { feedOrder } from "./feedOrder"
import { loadMembershipType } from "./loadMembershipType"
import { isMembershipTypeWithApplication, type MembershipTypeWithApplication } from "./membershipTypeGuards"
import { type MembershipType, MembershipTypeModel, type MembershipTypeSnapshot } from "./MembershipTypeModel"

/** Every membership type that the app has come across. All lists are views of it. */
export const MembershipStoreModel = types
  .model("MembershipStore", {
    membershipTypes: types.map(MembershipTypeModel),
    searchResultKeys: types.array(types.string),
    claimedMembership: types.maybe(ClaimedMembershipModel),
  })
  .volatile(status("getMembershipFeed"))
  .volatile(status("getMembershipApplications"))
  .volatile(status("getOwnedMemberships"))
  .volatile(status("getMembershipsByDepartment"))
  .volatile(status("searchMemberships"))
  .volatile(status("getMembershipType"))
  .volatile(status("claimMembershipType"))
  .extend(withEnvironment)
  .extend(withRootStore)
  .extend(withPagination({ offsetIncrement: 20, initialOffsetIncrement: 7 }))
  .views((self) => ({
    /** In the order in which they came. */
    get membershipTypeList(): MembershipType[] {
      return [...self.membershipTypes.values()]
    },
    // Follows the order of the search reply. A key whose type isn't in the map, for example
    // because its record was damaged, is skipped.
    get searchResult(): MembershipType[] {
      return self.searchResultKeys.map((key) => self.membershipTypes.get(key)).filter(isNotNull)
    },
    membershipTypeByKey(key: string): MembershipType | undefined {
      return self.membershipTypes.get(key)
    },
  }))
  .views((self) => ({
    // Picked from the whole store, so the order has to be made here: types may have come from
    // other requests before the feed did.
    get feed(): MembershipType[] {
      return self.membershipTypeList.filter(({ isFeedItem }) => isFeedItem).sort(feedOrder)
    },
    // Includes types with member details of whatever status; activeMemberships is the narrower
    // list.
    get ownedMemberships(): MembershipType[] {
      return self.membershipTypeList.filter(({ memberDetails }) => memberDetails)
    },
    get activeMemberships(): MembershipType[] {
      return self.membershipTypeList.filter(({ isActive }) => isActive)
    },
    get membershipsWithApplications(): MembershipTypeWithApplication[] {
      return self.membershipTypeList.filter(isMembershipTypeWithApplication)
    },
    /** In the store's order, not in that of the keys. */
    membershipTypesByKeys(keys: readonly string[]): MembershipType[] {
      return self.membershipTypeList.filter(({ key }) => keys.includes(key))
    },
    // A type without a department matches no key.
    membershipTypesByDepartment(departmentKey: string): MembershipType[] {
      return self.membershipTypeList.filter(({ department }) => department?.key === departmentKey)
    },
  }))
  .views((self) => ({
    // Taken from the first owned type in the store's order, or null if the student has none.
    get memberDetails(): MembershipType["memberDetails"] {
      return self.ownedMemberships[0]?.memberDetails ?? null
    },
    get ownedMembershipCount(): number {
      return self.ownedMemberships.length
    },
    get hasOwnedMemberships(): boolean {
      return self.ownedMemberships.length > 0
    },
    get activeMembershipKeys(): string[] {
      return self.activeMemberships.map(({ key }) => key)
    },
    // Goes by the application's type alone, so its status makes no difference here.
    get membershipInvitations(): MembershipTypeWithApplication[] {
      return self.membershipsWithApplications.filter(({ application }) => application.type === "invitation")
    },
    get membershipApplications(): MembershipTypeWithApplication[] {
      return self.membershipsWithApplications.filter(({ application }) => application.type === "application")
    },
  }))
  .views((self) => ({
    get hasInvitations(): boolean {
      return self.membershipInvitations.length > 0
    },
    get hasApplications(): boolean {
      return self.membershipApplications.length > 0
    },
  }))
  .actions((self) => ({
    // Merges into an entry already held under that key: a partial record from a list leaves the
    // details of a loaded type in place.
    addMembershipType(snapshot: MembershipTypeSnapshot): void {
      addToMap(self.membershipTypes, snapshot)
    },
    clearSearchResult() {
      self.searchResultKeys.clear()
    },
  }))
  .actions((self) => ({
    addMembershipTypes(snapshots: MembershipTypeSnapshot[]): void {
      // Adds the records one by one, so that a damaged one costs neither the rest nor what is held
      // of it.
      snapshots.forEach(self.addMembershipType)
    },
  }))
  .actions((self) => ({
    /** Takes in what other records refer to. */
    setExternalData(departments: DepartmentSnapshot[], membershipTypes: MembershipTypeSnapshot[] = []) {
      // Departments and types go in within one action, so observers react when both are there.
      self.rootStore.departmentStore.addDepartments(departments)
      self.addMembershipTypes(membershipTypes)
    },
  }))
  .actions((self) => ({
    setSearchResult(membershipTypes: MembershipTypeSnapshot[], departments: DepartmentSnapshot[]) {
      self.setExternalData(departments, membershipTypes)
      // Replaces the keys of the search before. The types themselves stay in the map, where other
      // lists may need them.
      self.searchResultKeys.replace(membershipTypes.map(({ key }) => key))
    },
  }))
  .actions((self) => {
    // Lives in the closure, not in the model: it is neither part of a snapshot nor observed, and
    // serves only to compare replies.
    let latestClaim: string | undefined

    return {
      /** Loads the next page of the feed, or the first one again. */
      getMembershipFeed: asyncAction(self, function* (refresh: boolean = false): Flow<PageOutcome> {
        // A running request blocks a refresh as well, which keeps two replies from moving the
        // offset. The last page stops just the call for a next one. Undefined tells the caller
        // that nothing was requested.
        if (self.getMembershipFeedStatus === "pending" || (!refresh && self.onLastPage)) return undefined
        // Must come before the page is put together, or a refresh would ask for the next page
        // instead of the first.
        if (refresh) self.reread()

        // The first page is shorter than the rest: offset 0 with limit 7, then 7 with 20, then 27
        // with 20.
        const page = { offset: self.currentOffset, limit: self.offsetIncrement }
        return yield* runRequest(self, "getMembershipFeed", getMembershipFeed(page), (result) => {
          // Moves on by what the server sent, not by what was kept. If one of 7 types is
          // unsupported, 6 are stored but the next offset is still 7; counting the stored ones
          // would fetch a type twice.
          self.flipPage(result.receivedCount)
          self.setExternalData(result.departments, result.membershipTypes)
        })
      }),
      getMembershipApplications: asyncAction(self, () =>
        runRequest(self, "getMembershipApplications", getMembershipApplications, (result) =>
          self.setExternalData(result.departments, result.membershipTypes),
        ),
      ),
      getOwnedMemberships: asyncAction(self, () =>
        runRequest(self, "getOwnedMemberships", getOwnedMemberships, (result) =>
          self.setExternalData(result.departments, result.membershipTypes),
        ),
      ),
      getMembershipsByDepartment: asyncAction(self, (departmentKey: string) =>
        runRequest(
          self,
          "getMembershipsByDepartment",
          getMembershipsByDepartment(departmentKey),
          ({ membershipTypes }) => self.addMembershipTypes(membershipTypes),
        ),
      ),
      search: createSearch(self, "searchMemberships", searchMemberships, ({ membershipTypes, departments }) =>
        self.setSearchResult(membershipTypes, departments),
      ),
      getMembershipType: asyncAction(self, (key: string) =>
        loadMembershipType(self, "getMembershipType", key, self.addMembershipType),
      ),
      /** Binds an invitation to the user. */
      claimMembershipType: asyncAction(
        self,
        function* (membershipApplicationKey: string): Flow<RequestOutcome> {
          // Noted before the request starts, so that a claim made later takes over at once,
          // whichever reply comes first.
          latestClaim = membershipApplicationKey
          const request = claimMembershipType(membershipApplicationKey)
          return yield* runRequest(self, "claimMembershipType", request, ({ membershipTypeKey, status }) => {
            const claim = { membershipApplicationKey, membershipTypeKey, status }
            // Throws on a status outside the enumeration before anything is assigned, so the
            // request ends as an error and the former claim stays.
            checkType(ClaimedMembershipModel, claim)
            // Drops the outcome of an outdated claim: if "slow" is claimed, then "first", and
            // "slow" is answered last, the outcome of "first" remains.
            if (membershipApplicationKey === latestClaim) {
              self.claimedMembership = ClaimedMembershipModel.create(claim)
            }
          })
        },
      ),
    }
  })
  .actions((self) => ({
    // Doesn't wait for the reply; progress shows in getMembershipFeedStatus. While a feed request
    // is pending, this does nothing.
    refreshMembershipFeed() {
      void self.getMembershipFeed(true)
    },
  }))
