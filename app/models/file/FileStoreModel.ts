/*
 * Holds two separate maps: files that came from the server, and uploads picked on this device.
 * Files are checked one by one as they come in. Uploads get a local key and an index when they are
 * picked, and `fileUploadKey` starts as null. Deleting uses the local keys to find the server's
 * keys, and asks the server only about uploads that have one.
 */
import { types } from "mobx-state-tree"

import { deleteFileUploads } from "@/services/api/file/deleteFileUploads"
import { fileTypes } from "@/services/api/file/fileTypes"
import { generateUid } from "@/utils/generateUid"
import { isNotNull } from "@/utils/isNotNull"
import { logger } from "@/utils/logger/LoggerIndex"
import { sortByIndex } from "@/utils/sortByIndex"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { checkType } from "../helpers/checkType"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { withAccount } from "../helpers/withAccount"
import { withEnvironment } from "../helpers/withEnvironment"
import { FileModel, type FileSnapshot } from "./FileModel"
import { type FileUpload, FileUploadModel } from "./FileUploadModel"

/** What became of a picked image: it may have failed its checks, and then be missing. */
type PickedFile = {
  /**
   * Null when there is no image to hold. The upload is still added then, with empty values and its
   * error.
   */
  base64: { base64: string; fileName: string; fileSize?: number; fileType: string } | null
  error: string | null
}

/**
 * A missing or unlisted type counts as "image/jpg", so the upload always gets a type from the list
 * or this one.
 */
const toFileType = (type?: string) => fileTypes.find((fileType) => fileType === type) ?? "image/jpg"

/** Every file that came with a post, and the pictures of the post that is being written. */
export const FileStoreModel = types
  .model("FileStoreModel", { files: types.map(FileModel), fileUploads: types.map(FileUploadModel) })
  .volatile(status("delete"))
  .extend(withEnvironment)
  .extend(withAccount)
  .views((self) => ({
    get fileUploadsList(): FileUpload[] {
      return [...self.fileUploads.values()]
    },
  }))
  .views((self) => ({
    get indexes(): number[] {
      return self.fileUploadsList.map(({ index }) => index)
    },
    get fileUploadsListSorted(): FileUpload[] {
      // Sorts a copy, because `sort` works in place and would reorder the cached list.
      return [...self.fileUploadsList].sort(sortByIndex)
    },
  }))
  .views((self) => ({
    /** The next free one. */
    get index(): number {
      // The -1 makes the first index 0 when there are no uploads. Gaps aren't filled: 0 and 2 give
      // 3.
      return Math.max(-1, ...self.indexes) + 1
    },
  }))
  .actions((self) => ({
    addFile(file: FileSnapshot) {
      // Runs before the map is touched, and `addFiles` catches what it throws.
      checkType(FileModel, file)
      self.files.put(file)
    },
    // Reads `index` anew for each pick, after the one before is in the map: with 0 and 1 taken,
    // two picks get 2 and 3.
    addUploads: (picks: readonly PickedFile[]): FileUpload[] =>
      picks.map(({ base64: file, error }) =>
        self.fileUploads.put({
          key: generateUid(),
          error,
          fileUploadKey: null,
          index: self.index,
          base64: file?.base64 ?? "",
          fileName: file?.fileName ?? "",
          fileSize: file?.fileSize ?? 0,
          fileType: toFileType(file?.fileType),
        }),
      ),
    /** Forgets them here alone. */
    deleteFileUploadsByKeys(keys: readonly string[]) {
      keys.forEach((key) => self.fileUploads.delete(key))
    },
    resetFileUploads() {
      self.fileUploads.clear()
    },
  }))
  .actions((self) => ({
    /** Leaves out those that can't be held, which mustn't cost the posts around them. */
    addFiles(files: readonly FileSnapshot[]) {
      for (const file of files) {
        // Inside the loop, so that one bad file is logged and the next ones are still added.
        try {
          self.addFile(file)
        } catch (error) {
          logger.error(error)
        }
      }
    },
    deleteFileUploads: asyncAction(self, function* (keys: readonly string[]): Flow {
      // Collects the server's keys while the uploads are still in the map. Unknown keys, failed
      // uploads and those without a `fileUploadKey` drop out.
      const fileUploadKeys = keys
        .map((key) => self.fileUploads.get(key))
        .map((upload) => (upload && !upload.error ? upload.fileUploadKey : null))
        .filter(isNotNull)
      // Happens before the request, so the pictures are gone at once and stay gone whatever the
      // server answers.
      self.deleteFileUploadsByKeys(keys)
      // With nothing to delete on the server, or no account to act for, the status still becomes
      // "done", as after a request.
      if (fileUploadKeys.length === 0 || !self.account) {
        self.deleteStatus = "done"
        return
      }
      yield* runRequest(
        self,
        "delete",
        deleteFileUploads({ fileUploadKeys, actor: self.account.basicActorDto }),
      )
    }),
  }))
