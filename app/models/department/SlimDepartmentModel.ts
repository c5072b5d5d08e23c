import { types } from "mobx-state-tree"

import { getWatermark } from "@/utils/getWatermark"

import { ImageSourceModel } from "../value/ImageSourceModel"

/** A department inside another record. Its key is no identifier, so that many records may hold the same one. */
export const SlimDepartmentModel = types
  .model("SlimDepartment", {
    key: types.string,
    logo: types.maybeNull(ImageSourceModel),
    name: types.string,
  })
  .views((self) => ({
    get avatarFallback() {
      return { text: self.name, watermark: getWatermark(self.key) }
    },
  }))
