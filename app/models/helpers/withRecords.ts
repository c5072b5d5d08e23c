import { logger, type RecordImpressionParams, type RecordParams } from "@/utils/logger/LoggerIndex"

type RecordData = Required<Pick<RecordParams, "entities" | "metadata">> & Pick<RecordParams, "target">

/**
 * Lets an entity record what happens to it. `describe` says whom such a record is about, what it tells of the
 * entity, and which target it has unless the caller names one.
 */
export const withRecords =
  <Self>(describe: (self: Self) => RecordData) =>
  (self: Self) => {
    const record = (fields: RecordParams, instant = false): Promise<void> => {
      const { target, entities, metadata } = describe(self)
      return logger.record(
        {
          target,
          ...fields,
          entities: { ...entities, ...fields.entities },
          metadata: { ...metadata, ...fields.metadata },
        },
        instant,
      )
    }

    return {
      views: {
        get recordEntities() {
          return describe(self).entities
        },
        get recordData() {
          const { entities, metadata } = describe(self)
          return { entities, metadata }
        },
        get viewRecordData() {
          return describe(self)
        },
      },
      actions: {
        /** With `instant`, it leaves at once, as it must where the app opens something outside. */
        record,
        recordImpression(fields: RecordImpressionParams) {
          void record({ action: "view", ...fields })
        },
      },
    }
  }
