/*
 * Uploads a file in two steps: the API first hands out an address, headers and a key, then the
 * bytes go straight to that address. Callers get the key only when both steps worked; a failed
 * step gives a result of another kind.
 */
import { crashReporter } from "@/platform/crashReporter/crashReporter"

import type { HttpClient } from "../HttpClient"
import type { ActorReference } from "../post/ActorReference"
import { readBody } from "../readBody"
import type { Base64File } from "./base64FileSchema"
import { createFileUploadMapper } from "./createFileUploadMapper"
import { uploadFileToBucket } from "./uploadFileToBucket"

type FileUploadDto = { url: string; headers: Record<string, string>; fileUploadKey: string }

/** Asks the server where a file may go, and takes it there. */
export const uploadFile =
  ({ base64, ...file }: Base64File & { actor: ActorReference }) =>
  async (client: HttpClient) => {
    // base64 was split off above, so the bytes don't travel in this request, only the actor, type
    // and name.
    const response = await client.post<FileUploadDto>("/v5/posts/file-uploads", createFileUploadMapper(file))
    const result = readBody("POST v5/posts/file-uploads", response, (dto) => dto)
    if (result.kind !== "ok") {
      // Only an unreadable answer is reported here; the other failures are just handed back to the
      // caller.
      if (result.kind === "bad-data") crashReporter.reportError(result.error, "Error while uploading file")
      return result
    }

    const { url, headers, fileUploadKey } = result
    try {
      await uploadFileToBucket(url, base64, headers)
      return { kind: "ok" as const, fileUploadKey }
    } catch (error) {
      crashReporter.reportError(error, "Error while uploading file to bucket")
      return { kind: "api-error" as const, error }
    }
  }
