import { type Instance, types } from "mobx-state-tree"

import { uploadFile } from "@/services/api/file/uploadFile"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { withAccount } from "../helpers/withAccount"
import { withEnvironment } from "../helpers/withEnvironment"
import { FileTypeModel } from "./FileModel"

/** A picture that the user has chosen for a post. */
export const FileUploadModel = types
  .model("FileUploadModel", {
    key: types.identifier,
    /** Why the picture can't be used. */
    error: types.maybeNull(types.string),
    /** The server's key, once it has the picture. */
    fileUploadKey: types.maybeNull(types.string),
    index: types.number,
    base64: types.string,
    fileName: types.string,
    fileSize: types.number,
    fileType: FileTypeModel,
  })
  .volatile(status("upload"))
  .extend(withEnvironment)
  .extend(withAccount)
  .views((self) => ({
    get loading(): boolean {
      return self.uploadStatus === "pending"
    },
    get base64Uri(): string {
      return `data:${self.fileType};base64,${self.base64}`
    },
  }))
  .actions((self) => ({
    setFileUploadKey(key: string) {
      self.fileUploadKey = key
    },
  }))
  .actions((self) => ({
    /** Ends with the server's key, or with nothing when it failed or the picture was removed meanwhile. */
    upload: asyncAction(self, function* (): Flow<string | null> {
      if (!self.account) return null

      const { base64, fileName, fileType, account } = self
      const request = uploadFile({ base64, fileName, fileType, actor: account.basicActorDto })
      const outcome = yield* runRequest(self, "upload", request, ({ fileUploadKey }) =>
        self.setFileUploadKey(fileUploadKey),
      )
      return outcome === "done" ? self.fileUploadKey : null
    }),
  }))

export interface FileUpload extends Instance<typeof FileUploadModel> {}
