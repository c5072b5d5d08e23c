import { types } from "mobx-state-tree"

import { ImageSourceModel } from "./ImageSourceModel"

/** For records that always have a picture. Without a usable one they show a blank: a ticket stays a ticket. */
export const CoverImageModel = types.optional(ImageSourceModel, {
  blurHash: "",
  url: { original: "", xl: "", lg: "", md: "", sm: "" },
})
