import type { RecordParams } from "@/utils/logger/event-record/RecordParams"

import { useViewRecord } from "./useViewRecord"

/** Records the views of an entity's details. */
export const useDetailRecord = (record?: RecordParams | null, conditions?: unknown[]) =>
  useViewRecord({ element: "detl", ...record }, conditions)
