import { useMemo } from "react"
import type { ZyrNode } from "@/models/ModelsIndex"
import type { CreateUserStudentAppDataForm } from "@/services/api/account/studentAppDataDtoMapper"
import { academicsSchema } from "@/modules/zyr-node/academics/academicsSchema"
import { useOnboardingForm } from "../steps/useOnboardingForm"
import { useSubjectAreasSchema } from "@/modules/zyr-node/academics/useSubjectAreasSchema"

type RoleStudentFields = Omit<CreateUserStudentAppDataForm, "orgNodeKeys"> & { orgNodeKeys: ZyrNode[] }

export const useRoleStudentForm = () => {
  const subjectAreas = useSubjectAreasSchema()
  const schema = useMemo(() => academicsSchema.shape({ subjectAreas }), [subjectAreas])
  return useOnboardingForm<RoleStudentFields, CreateUserStudentAppDataForm>(schema, {
    orgNodeKeys: [],
    semester: 1,
    studyLevel: "bachelor",
    subjectAreas: {},
  })
}
