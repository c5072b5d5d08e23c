import { useWatch } from "react-hook-form"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { UserProfileFields } from "@/modules/account/UserProfileFormProvider"
import { getTrueKeys } from "@/utils/getTrueKeys"

/** Those ticked in the profile form. Call it within an observer. */
export const useSelectedSubjectAreas = () => {
  const subjectAreas = useWatch<UserProfileFields, "subjectAreas">({ name: "subjectAreas" })
  return useStores().subjectAreaStore.subjectAreasByKeys(getTrueKeys(subjectAreas))
}
