import { yupResolver } from "@hookform/resolvers/yup"
import { Keyboard } from "react-native"
import { useForm } from "react-hook-form"
import { object, string } from "yup"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useFormChange } from "@/utils/forms/useFormChange"
import { required } from "@/utils/forms/required"

const schema = object({ foodPreferences: string().trim().required(required) })

/** What could not be saved stays, to be sent again. */
export const useFoodPrefsForm = (onSaved: () => void) => {
  const { accountService, settingsStore } = useStores()
  const form = useForm({ defaultValues: { foodPreferences: "" }, resolver: yupResolver(schema) })
  useFormChange(form, accountService.resetFoodPrefsStatus)

  const save = async ({ foodPreferences }: { foodPreferences: string }) => {
    if (accountService.updateFoodPrefsStatus === "pending") return
    Keyboard.dismiss()
    if ((await accountService.updateFoodPrefs(foodPreferences)) !== "done") return
    settingsStore.toggleBeenPromtedForFoodPreferences()
    onSaved()
  }
  return { form, save: () => form.handleSubmit(save)() }
}
