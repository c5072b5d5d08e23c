import { getTrueKeys } from "@/utils/getTrueKeys"

import type { UpdateAccountDto } from "./updateAccount"

/** What a student can change of their studies. The last of the node keys is the place of study. */
export type WorkspaceChanges = {
  foodPreferences?: string | null
  semester?: number
  studyLevel?: string
  subjectAreas?: Record<string, boolean | undefined>
  orgNodeKeys?: readonly string[]
}

export const updateWorkspaceDtoMapper = (changes: WorkspaceChanges): UpdateAccountDto => ({
  foodPreferences: changes.foodPreferences,
  semester: changes.semester,
  studyLevel: changes.studyLevel,
  subjectAreaKeys: changes.subjectAreas && getTrueKeys(changes.subjectAreas),
  orgNodeKey: changes.orgNodeKeys?.at(-1),
})
