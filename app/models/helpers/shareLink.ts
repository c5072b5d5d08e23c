import { toGenerator } from "mobx-state-tree"

import { openShareSheet } from "@/platform/share/openShareSheet"
import { logger, type RecordContextValue, type RecordParams } from "@/utils/logger/LoggerIndex"

import type { Flow } from "./asyncAction"

type SharedEntity = { key: string; record: (fields: RecordParams) => unknown }

type Sharing = {
  type: "company" | "job" | "offer"
  /** What the message calls the entity. */
  name: string
  createLink: () => Promise<string>
  logShare: (key: string, method?: string | null) => unknown
  context: RecordContextValue
}

/** Offers a link in the system's share sheet, and records that it was asked for and whether it was shared. */
export function* shareLink(self: SharedEntity, sharing: Sharing): Flow {
  const { type, name, createLink, logShare, context } = sharing
  const { key } = self
  void self.record({ element: "btn_shr", action: "opn_c", context })
  try {
    const link = yield* toGenerator(createLink())
    const { isShared, method } = yield* toGenerator(openShareSheet(`Check out ${name} in Kivo: ${link}`))
    if (!isShared) return
    const metadata = { share_method: method ?? null }
    void self.record({ element: "btn_shr", action: "opn", context, metadata })
    void logShare(key, method)
  } catch (error) {
    logger.error(error, `Error while sharing ${type} ${key}`)
  }
}
