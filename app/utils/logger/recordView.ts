/*
 * Turns a view into a user action, calling metadata given as a function only at that moment, so
 * its values are current.
 */
import type { RecordMetadata } from "./event-record/EventRecordModel"
import { logger } from "./logger"

export type ViewMetadata = RecordMetadata | (() => RecordMetadata | undefined)

/**
 * The trigger comes after the metadata, so a `view_trigger` in there can't replace it.
 */
export const recordView = (trigger: string, name: string, targetKey?: string, metadata?: ViewMetadata) =>
  logger.recordUserAction(`view_${name}`, targetKey, {
    ...(typeof metadata === "function" ? metadata() : metadata),
    view_trigger: trigger,
  })
