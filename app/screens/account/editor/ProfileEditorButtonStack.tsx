import { useNavigation } from "@react-navigation/native"
import { type FieldErrors, useFormContext } from "react-hook-form"
import { observer } from "mobx-react-lite"
import { ButtonStack } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { UserProfileFields } from "@/modules/account/UserProfileFormProvider"
import { useProfileSaving } from "@/modules/account/useProfileSaving"
import type { UserProfile } from "@/modules/account/useUserProfileSchema"

type ProfileEditorButtonStackProps = { onInvalid: (errors: FieldErrors<UserProfileFields>) => void }

/** Saves and leaves at once. A change that the server refuses is taken back on the profile, and can be edited again. */
export const ProfileEditorButtonStack = observer(({ onInvalid }: ProfileEditorButtonStackProps) => {
  const { account } = useStores().accountService
  const { handleSubmit } = useFormContext<UserProfileFields, unknown, UserProfile>()
  const saveProfile = useProfileSaving()
  const navigation = useNavigation()

  const save = handleSubmit((profile) => {
    // A second press may come while the screen is leaving.
    if (!navigation.isFocused()) return
    void saveProfile(profile, (changes) => [
      account?.update(changes),
      account?.studentAppWorkspace?.update(changes),
    ])
    navigation.goBack()
  }, onInvalid)
  return (
    <ButtonStack
      primaryCta={{
        tx: "button.save",
        loading: account?.updateStatus === "pending",
        onPress: () => void save(),
      }}
    />
  )
})
