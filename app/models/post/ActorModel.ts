import { type Instance, types } from "mobx-state-tree"

import { getWatermark } from "@/utils/getWatermark"

import { ImageSourceModel } from "../value/ImageSourceModel"

export const ActorTypeModel = types.enumeration("ActorType", ["company", "department", "user"])

/** Who wrote something, or reacted to it. Its key is no identifier: each record holds an actor of its own. */
export const ActorModel = types
  .model("Actor", {
    key: types.string,
    image: types.maybeNull(ImageSourceModel),
    isAdmin: types.boolean,
    name: types.string,
    type: ActorTypeModel,
  })
  .views((self) => ({
    get avatarFallback() {
      return { text: self.name, watermark: getWatermark(self.key) }
    },
  }))

export interface Actor extends Instance<typeof ActorModel> {}
