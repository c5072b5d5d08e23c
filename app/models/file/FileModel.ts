/*
 * Describes a file of a post, with `fileKey` as the identifier under which FileStoreModel's map
 * holds it.
 */
import { type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { fileTypes } from "@/services/api/file/fileTypes"

import { ImageSourceModel } from "../value/ImageSourceModel"

/**
 * Accepts only what the API's list names; another type makes the whole file invalid.
 */
export const FileTypeModel = types.enumeration("FileType", [...fileTypes])

/** A picture of a post. */
export const FileModel = types.model("FileModel", {
  fileKey: types.identifier,
  fileType: FileTypeModel,
  image: ImageSourceModel,
  /** Its place among the post's files. */
  index: types.number,
  type: types.enumeration(["image", "video"]),
})

export interface File extends Instance<typeof FileModel> {}
export type FileSnapshot = SnapshotIn<typeof FileModel>
