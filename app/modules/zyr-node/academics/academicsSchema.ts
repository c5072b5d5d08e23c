import { array, number, object, string } from "yup"
import { STUDY_LEVELS } from "@/models/ModelsIndex"
import { studyYearToSemester } from "@/models/zyr-node/studyYear"
import { required } from "@/utils/forms/required"
import { getNodeKeys } from "./getNodeKeys"

const LAST_SEMESTER = 12

export const orgNodeKeysSchema = array()
  .transform(getNodeKeys)
  .of(string().required(required))
  .min(1, required)
  .required(required)

/** What all forms of a student's studies ask. The context's `isSegmentationTypeYear` tells that the semester holds a study year. */
export const academicsSchema = object({
  orgNodeKeys: orgNodeKeysSchema,
  semester: number()
    .when("$isSegmentationTypeYear", {
      is: true,
      then: (semester) => semester.transform((year) => (year ? studyYearToSemester(year) : year)),
    })
    .integer()
    .min(1)
    .max(LAST_SEMESTER)
    .required(required),
  studyLevel: string().oneOf(STUDY_LEVELS).required(required),
})
