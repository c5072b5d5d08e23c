export type EventRecordDto = {
  action: string | null
  context: string | null
  element: string | null
  metadata: Record<string, unknown> | null
  target: string | null
  type: string
  /** The keys of the entities that the record is about. */
  [entityKey: string]: unknown
}
