import { useFormContext } from "react-hook-form"
import { useDialog } from "@/components/dialog/useDialog"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { getNodeKeys } from "@/modules/zyr-node/academics/getNodeKeys"
import { navigationRef } from "@/utils/navigation/navigationRef"
import { refusedProfiles } from "./refusedProfiles"
import type { UserProfileFields } from "./UserProfileFormProvider"

let lastSaving = 0

/**
 * Gives a function that follows the requests of a profile form that closes meanwhile. When one is refused, it says so
 * wherever the student is by then, and hands the form's values back to the editor.
 */
export const useProfileSaving = () => {
  const { account } = useStores().accountService
  const { getValues } = useFormContext<UserProfileFields>()
  const tellFailure = useDialog({
    titleTx: "error.generic",
    buttons: [
      {
        tx: "settings.user-details.header-text",
        onPress: () => navigationRef.navigate("profileEditorStack", { screen: "profileEditor" }),
      },
    ],
  })

  return async (...requests: (Promise<boolean | undefined> | undefined)[]) => {
    const saving = ++lastSaving
    const fields = { ...getValues() }
    const areSaved = await Promise.all(requests)
    // What was saved since holds the same texts, and says itself how it went.
    if (!account || !areSaved.includes(false) || saving !== lastSaving) return

    refusedProfiles.set(account, { ...fields, orgNodeKeys: getNodeKeys(fields.orgNodeKeys) })
    tellFailure()
  }
}
