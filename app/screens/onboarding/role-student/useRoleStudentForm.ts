/*
 * Sets up the form for the student onboarding, joining the shared academics schema with the rules
 * for subject areas.
 */
import { useMemo } from "react"
import type { CreateUserStudentAppDataForm } from "@/services/api/account/studentAppDataDtoMapper"
import { academicsSchema } from "@/modules/zyr-node/academics/academicsSchema"
import type { ZyrNodeChoice } from "@/modules/zyr-node/academics/ZyrNodeChoice"
import { useOnboardingForm } from "../steps/useOnboardingForm"
import { useSubjectAreasSchema } from "@/modules/zyr-node/academics/useSubjectAreasSchema"

/**
 * While editing, nodes are whole choices; the submitted form has its own type for orgNodeKeys.
 */
type RoleStudentFields = Omit<CreateUserStudentAppDataForm, "orgNodeKeys"> & { orgNodeKeys: ZyrNodeChoice[] }

export const useRoleStudentForm = () => {
  const subjectAreas = useSubjectAreasSchema()
  // Memoised, so that the form gets the same schema object until the subject area rules change.
  const schema = useMemo(() => academicsSchema.shape({ subjectAreas }), [subjectAreas])
  return useOnboardingForm<RoleStudentFields, CreateUserStudentAppDataForm>(schema, {
    orgNodeKeys: [],
    semester: 1,
    studyLevel: "bachelor",
    subjectAreas: {},
  })
}
