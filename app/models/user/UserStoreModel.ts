import { types } from "mobx-state-tree"

import { getUser } from "@/services/api/user/getUser"
import { isNotNull } from "@/utils/isNotNull"

import { addToMap } from "../helpers/addToMap"
import { asyncAction } from "../helpers/asyncAction"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withRootNode } from "../helpers/withRootNode"
import { type User, UserModel, type UserSnapshot } from "./UserModel"

/** Every other user that the app has come across. */
export const UserStoreModel = types
  .model("UserStore", { users: types.map(UserModel) })
  .volatile(status("getUser"))
  .extend(withEnvironment)
  .extend(withRootNode)
  .views((self) => ({
    userByKey(key: string): User | undefined {
      return self.users.get(key)
    },
    /** In the order of the keys, without those that the store lacks. */
    usersByKeys(keys: readonly string[]): User[] {
      return keys.map((key) => self.users.get(key)).filter(isNotNull)
    },
  }))
  .actions((self) => ({
    addUser(user: UserSnapshot) {
      addToMap(self.users, user)
    },
  }))
  .actions((self) => ({
    addUsers(users: readonly UserSnapshot[]) {
      users.forEach(self.addUser)
    },
    getUser: asyncAction(self, (key: string) =>
      runRequest(self, "getUser", getUser(key), ({ user, zyrNode }) => {
        // The user's place is then there as soon as the user is.
        if (zyrNode) self.rootNode.addZyrNode(zyrNode)
        self.addUser(user)
      }),
    ),
  }))
