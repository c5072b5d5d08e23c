/*
 * Fills in subject areas, semester and study level when the onboarding store reports a non-student
 * node, so that the form is valid without the skipped pages.
 */
import { useEffect } from "react"
import { useFormContext } from "react-hook-form"
import { useStores } from "@/models/root-store/RootStoreIndex"

const KEY = __ENV__.NON_STUDENT_SUBJECT_AREA_KEY

/** Answers for people who aren't students what the pages that they skip would ask. */
export const useNonStudentAnswers = () => {
  const { hasSelectedNonStudentZyrNode } = useStores().onboardingStore
  const { getValues, setValue } = useFormContext()

  useEffect(() => {
    if (!hasSelectedNonStudentZyrNode) return
    // Earlier ticks are cleared first, which leaves `KEY` as the one ticked area.
    const unticked = Object.keys(getValues("subjectAreas")).map((key) => [key, false])
    setValue("subjectAreas", { ...Object.fromEntries(unticked), [KEY]: true })
    setValue("semester", 1)
    setValue("studyLevel", "bachelor")
    // Runs when a student node is chosen instead, and on unmount. Semester and study level keep
    // their values.
    return () => setValue(`subjectAreas.${KEY}`, false)
  }, [hasSelectedNonStudentZyrNode, getValues, setValue])
}
