import { yupResolver } from "@hookform/resolvers/yup"
import { useEffect, useRef, useState } from "react"
import { Keyboard } from "react-native"
import { useForm } from "react-hook-form"
import { object, string } from "yup"
import { useRefusalDialog } from "@/components/dialog/useRefusalDialog"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useFormChange } from "@/utils/forms/useFormChange"
import { required } from "@/utils/forms/required"

const schema = object({ foodPreferences: string().trim().required(required) })

/** What could not be saved stays, to be sent again. */
export const useFoodPrefsForm = (onSaved: () => void) => {
  const { accountService } = useStores()
  const followSaving = useRefusalDialog()
  const [isSaving, setIsSaving] = useState(false)
  const isOpen = useRef(true)
  useEffect(() => {
    isOpen.current = true
    return () => void (isOpen.current = false)
  }, [])
  const form = useForm({ defaultValues: { foodPreferences: "" }, resolver: yupResolver(schema) })
  useFormChange(form, accountService.resetFoodPrefsStatus)

  const save = async ({ foodPreferences }: { foodPreferences: string }) => {
    if (isSaving) return
    Keyboard.dismiss()
    setIsSaving(true)
    const saving = accountService.updateFoodPrefs(foodPreferences)
    // An open dialog says itself that it has failed.
    void followSaving(saving.then((outcome) => outcome !== "error" || isOpen.current))
    const outcome = await saving
    setIsSaving(false)
    // Whoever has closed the dialog may have opened the next one by now.
    if (outcome === "done" && isOpen.current) onSaved()
  }
  return { form, isSaving, save: () => form.handleSubmit(save)() }
}
