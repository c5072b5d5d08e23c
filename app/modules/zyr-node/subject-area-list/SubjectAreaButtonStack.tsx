/*
 * Draws the save button with the group's error above it and a link to support below. A press
 * validates the whole profile form, and only a valid profile reaches the callback, which starts
 * the saving and goes back at once. An invalid one leaves the screen open.
 */
import { useNavigation } from "@react-navigation/native"
import { useFormContext } from "react-hook-form"
import { Button, ButtonStack } from "@/components/ComponentsIndex"
import { useFieldError } from "@/components/form/useFieldError"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { UserProfileFields } from "@/modules/account/UserProfileFormProvider"
import { useProfileSaving } from "@/modules/account/useProfileSaving"
import type { UserProfile } from "@/modules/account/useUserProfileSchema"
import { MissingSubjectMatilto } from "./MissingSubjectMatilto"
import { SubjectAreaError } from "./SubjectAreaError"

/** Saves the profile form around the list, and leaves. */
export const SubjectAreaButtonStack = () => {
  const { accountService } = useStores()
  const saveProfile = useProfileSaving()
  const navigation = useNavigation()
  // Needs a form provider above it. The third type is the profile as validation returns it, which
  // `save` receives.
  const { handleSubmit } = useFormContext<UserProfileFields, unknown, UserProfile>()
  const error = useFieldError("subjectAreas")

  const save = handleSubmit((profile) => {
    // The form answers late, so a second press may come before the screen leaves.
    if (!navigation.isFocused()) return
    // Not awaited, so the screen leaves while the saving runs. Without an account there is no
    // update to make.
    void saveProfile(profile, (changes) => [accountService.account?.studentAppWorkspace?.update(changes)])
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
