import { useNavigation } from "@react-navigation/native"
import { useFormContext } from "react-hook-form"
import { Button, ButtonStack } from "@/components/ComponentsIndex"
import { useFieldError } from "@/components/form/useFieldError"
import type { StudentAppWorkspace } from "@/models/account/StudentAppWorkspaceModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useProfileSaving } from "@/modules/account/useProfileSaving"
import { MissingSubjectMatilto } from "./MissingSubjectMatilto"
import { SubjectAreaError } from "./SubjectAreaError"

/** Saves the profile form around the list, and leaves. */
export const SubjectAreaButtonStack = () => {
  const { accountService } = useStores()
  const followSaving = useProfileSaving()
  const navigation = useNavigation()
  const { handleSubmit } = useFormContext<Parameters<StudentAppWorkspace["update"]>[0]>()
  const error = useFieldError("subjectAreas")

  const save = handleSubmit((form) => {
    // The form answers late, so a second press may come before the screen leaves.
    if (!navigation.isFocused()) return
    void followSaving(accountService.account?.studentAppWorkspace?.update(form))
    navigation.goBack()
  })
  return (
    <ButtonStack>
      <SubjectAreaError message={error} marginBottom="relatedContentMargin" />
      <Button tx="button.save" onPress={() => void save()} />
      <MissingSubjectMatilto textAlign="center" marginTop="relatedContentMarginLg" />
    </ButtonStack>
  )
}
