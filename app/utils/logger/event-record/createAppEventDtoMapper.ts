/*
 * Flattens a stored record into the server's form: missing texts become null, and the entity keys
 * move up beside the other fields. A record without entities adds no keys.
 */
import type { SnapshotOut } from "mobx-state-tree"

import type { EventRecordDto } from "@/services/api/event-record/EventRecordDto"

import type { EventRecordModel } from "./EventRecordModel"

export const createAppEventDtoMapper = (record: SnapshotOut<typeof EventRecordModel>): EventRecordDto => ({
  action: record.action ?? null,
  context: record.context ?? null,
  element: record.element ?? null,
  metadata: record.metadata,
  target: record.target ?? null,
  type: record.type,
  ...record.entities,
})
