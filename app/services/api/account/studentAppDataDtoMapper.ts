import { getTrueKeys } from "@/utils/getTrueKeys"

/** What somebody tells of their studies. The last of the node keys is their place in the tree. */
export type CreateUserStudentAppDataForm = {
  orgNodeKeys: readonly string[]
  semester: number
  studyLevel: StudyLevel
  subjectAreas: Record<string, boolean | undefined>
}

type StudyLevel = "associate_degree" | "bachelor" | "master" | "phd"

export const studentAppDataDtoMapper = (form: CreateUserStudentAppDataForm) => ({
  semester: form.semester,
  studyLevel: form.studyLevel,
  orgNodeKey: form.orgNodeKeys.at(-1),
  subjectAreaKeys: getTrueKeys(form.subjectAreas),
})
