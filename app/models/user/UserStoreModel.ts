import { types } from "mobx-state-tree"

import { isNotNull } from "@/utils/isNotNull"

import { addToMap } from "../helpers/addToMap"
import { type User, UserModel, type UserSnapshot } from "./UserModel"

/** Every user that the app has come across. */
export const UserStoreModel = types
  .model("UserStore", { users: types.map(UserModel) })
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
    addUsers(users: UserSnapshot[]) {
      users.forEach((user) => addToMap(self.users, user))
    },
  }))
