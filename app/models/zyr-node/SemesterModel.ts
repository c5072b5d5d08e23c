import { types } from "mobx-state-tree"

const LAST_SEMESTER = 12

/** One of the whole numbers 1 to 12. Study years are kept as their first semester. */
export const SemesterModel = types.refinement(
  "Semester",
  types.integer,
  (semester) => semester >= 1 && semester <= LAST_SEMESTER,
)
