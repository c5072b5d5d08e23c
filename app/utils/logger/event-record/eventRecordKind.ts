/**
 * Sorts records by action alone: "view" makes an impression, anything else, even no action, an
 * engagement.
 */
type Record = { action?: string }

export const isImpressionEventRecord = ({ action }: Record) => action === "view"

export const isEngagementEventRecord = (record: Record) => !isImpressionEventRecord(record)
