/*
 * Keeps departments in one map and derives the lists from it, so that the search result, the
 * followed ones and a lookup by key all read the same nodes. Snapshots from a reply or another
 * store reach the map through `addDepartment`; a search also stores its keys, and the order of its
 * result comes from those. Each request runs under a status name declared at the top. Following
 * goes the other way: departments flip here first, and then the server is told. The action blocks
 * build on each other, since `self` is typed with the members of the blocks before.
 */
import { toGenerator, types } from "mobx-state-tree"

import { getDepartment } from "@/services/api/department/getDepartment"
import { getDepartmentFollowCount } from "@/services/api/department/getDepartmentFollowCount"
import { getFollowedDepartments } from "@/services/api/department/getFollowedDepartments"
import { searchDepartments } from "@/services/api/department/searchDepartments"
import { isNotNull } from "@/utils/isNotNull"
import { logger } from "@/utils/logger/LoggerIndex"

import { addToMap } from "../helpers/addToMap"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { createSearch } from "../helpers/createSearch"
import { runCountRequest } from "../helpers/runCountRequest"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withRootNode } from "../helpers/withRootNode"
import { type Department, DepartmentModel, type DepartmentSnapshot } from "./DepartmentModel"
import { sendFollowing } from "./sendFollowing"

/** Every department that the app has come across. Other models refer to them by key. */
export const DepartmentStoreModel = types
  .model("DepartmentStore", {
    departmentMap: types.map(DepartmentModel),
    _followCount: types.maybe(types.number),
    searchResultKeys: types.array(types.string),
  })
  .volatile(status("getDepartment"))
  .volatile(status("searchDepartments"))
  .volatile(status("getFollowedDepartments"))
  .volatile(status("getDepartmentFollowCount"))
  .extend(withEnvironment)
  .extend(withRootNode)
  .views((self) => ({
    /** In the order in which they came. */
    get departments(): Department[] {
      // A map iterates in the order of insertion. The spread gives callers an array of their own,
      // which they may sort without touching the map.
      return [...self.departmentMap.values()]
    },
    get departmentCount(): number {
      return self.departmentMap.size
    },
    get searchResult(): Department[] {
      // Follows the order of the keys. A key without a department in the map gives undefined and
      // drops out, so the result can be shorter than the list of keys.
      return self.searchResultKeys.map((key) => self.departmentMap.get(key)).filter(isNotNull)
    },
    /** None until it has been loaded. */
    get followCount(): number | undefined {
      return self._followCount
    },
    departmentByKey(key: string): Department | undefined {
      return self.departmentMap.get(key)
    },
  }))
  .views((self) => ({
    get followedDepartments(): Department[] {
      // Reads `following` of each department, so MobX works the list out again when one of them
      // flips.
      return self.departments.filter(({ following }) => following)
    },
    /** In the store's order, not in that of the keys. */
    departmentsByKeys(keys: readonly string[]): Department[] {
      // Filters the departments rather than looking up the keys: with "a" stored before "b", the
      // keys ["b", "a", "b"] give a and b, once each. Unknown keys add nothing.
      return self.departments.filter(({ key }) => keys.includes(key))
    },
  }))
  .actions((self) => ({
    addDepartment(snapshot: DepartmentSnapshot): void {
      addToMap(self.departmentMap, snapshot)
    },
    updateFollowCount(change: number) {
      // A change before the count has been loaded is dropped, as adding to undefined would give
      // NaN. With 3 loaded, a change of -1 leaves 2.
      if (self._followCount !== undefined) self._followCount += change
    },
    toggleLocalFollwings(departments: readonly Department[]) {
      // Each department flips from its own state, so a mixed list stays mixed.
      departments.forEach((department) => department.toggleLocalFollwing())
    },
    clearSearchResult() {
      // Forgets the keys alone. The departments found stay in the map, where others may refer to
      // them.
      self.searchResultKeys.clear()
    },
  }))
  .actions((self) => ({
    addDepartments(snapshots: DepartmentSnapshot[]): void {
      snapshots.forEach(self.addDepartment)
    },
  }))
  .actions((self) => ({
    setSearchResult(snapshots: DepartmentSnapshot[]) {
      // The departments go in before their keys, so that each key of the result finds its
      // department.
      self.addDepartments(snapshots)
      self.searchResultKeys.replace(snapshots.map(({ key }) => key))
    },
  }))
  .actions((self) => ({
    getDepartment: asyncAction(self, (key: string) =>
      runRequest(self, "getDepartment", getDepartment(key), ({ department, departmentCountryNode }) => {
        // The department's node is then there as soon as the department is.
        if (departmentCountryNode) self.rootNode.addZyrNode(departmentCountryNode)
        // Comes after the node above, and also runs when the reply has none.
        self.addDepartment(department)
      }),
    ),
    search: createSearch(self, "searchDepartments", searchDepartments, ({ departments }) =>
      self.setSearchResult(departments),
    ),
    getFollowedDepartments: asyncAction(self, () =>
      runRequest(self, "getFollowedDepartments", getFollowedDepartments, ({ departments }) =>
        self.addDepartments(departments),
      ),
    ),
    getFollowCount: asyncAction(self, () =>
      runCountRequest(self, "getDepartmentFollowCount", getDepartmentFollowCount, ({ count }) => {
        // Replaces whatever `updateFollowCount` had made of the old number. From the first load
        // on, local changes count.
        self._followCount = count
      }),
    ),
  }))
  .actions((self) => {
    const sendFollowings = (isFollowing: boolean) =>
      asyncAction(self, function* (departments: readonly Department[]): Flow {
        logger.log(isFollowing ? "followDepartments" : "unfollowDepartments")
        // False means that the server didn't take it. The action then ends here, and nothing is
        // recorded as followed or unfollowed.
        if (!(yield* toGenerator(sendFollowing(self, departments, isFollowing)))) return
        for (const { key, name } of departments) {
          logger._record(isFollowing ? "follow_department" : "unfollow_department", {
            department_key: key,
            department_name: name,
          })
        }
      })
    return {
      /** Tells the server about departments that already show as followed. */
      followDepartments: sendFollowings(true),
      unfollowDepartments: sendFollowings(false),
    }
  })
  .actions((self) => ({
    /** Flips each department at once. What the first one becomes is asked for all of them. */
    toggleFollowings(departments: readonly Department[]) {
      logger.log("toggleFollowings")
      // Must come before the request, because `followDepartments` and `unfollowDepartments` expect
      // departments that already show the new state.
      self.toggleLocalFollwings(departments)
      // Reads the state after the flip: with `following` at false and true before, it is now true
      // and false, and both departments go to `followDepartments`.
      if (departments[0]?.following) void self.followDepartments(departments)
      else void self.unfollowDepartments(departments)
    },
  }))
