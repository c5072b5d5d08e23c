import { semesterToStudyYear } from "../zyr-node/studyYear"
import { FIRST_STUDY_LEVEL, type StudyLevel } from "../zyr-node/StudyLevelModel"

type Studies = { semester?: number; studyLevel?: StudyLevel }
type Held = { semester: number; studyLevel: StudyLevel | null; segmentationType?: "semester" | "year" }

/**
 * Takes out of a form what it gives back as it was shown, where that stands for more than the form can tell:
 * a study year for either of its semesters, the first study level for one that the app doesn't know.
 */
export const changedStudies = <Form extends Studies>(form: Form, held: Held): Form => {
  const { semester, studyLevel } = form
  const isSameYear =
    held.segmentationType === "year" &&
    semester !== undefined &&
    semesterToStudyYear(semester) === semesterToStudyYear(held.semester)
  const isUnknownLevel = held.studyLevel === null && studyLevel === FIRST_STUDY_LEVEL
  return {
    ...form,
    semester: isSameYear ? undefined : semester,
    studyLevel: isUnknownLevel ? undefined : studyLevel,
  }
}
