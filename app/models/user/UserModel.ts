import { type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { getWatermark } from "@/utils/getWatermark"

import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { ImageSourceModel } from "../value/ImageSourceModel"

/** Another user, as far as lists show them. */
export const UserModel = types
  .model("User", {
    key: types.identifier,
    profilePicture: types.maybeNull(ImageSourceModel),
    firstName: types.string,
    lastName: types.string,
  })
  .views((self) => ({
    get fullName() {
      return `${self.firstName} ${self.lastName}`
    },
    get avatarFallback() {
      return { text: self.firstName, watermark: getWatermark(self.key) }
    },
  }))
  .actions((self) => ({
    setSelf(snapshot: SnapshotIn<typeof self>) {
      applyCheckedSnapshot(self, snapshot)
    },
  }))

export interface User extends Instance<typeof UserModel> {}
export type UserSnapshot = SnapshotIn<typeof UserModel>
