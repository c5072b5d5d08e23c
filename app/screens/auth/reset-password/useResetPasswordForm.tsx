/*
 * Supplies the form that asks for a reset mail, and the submit that the keyboard and the screen's
 * button share. Submit validates the address before it reaches the store. How the sending goes
 * isn't returned: the screen reads it from authService.
 */
import { yupResolver } from "@hookform/resolvers/yup"
import { useCallback } from "react"
import { Keyboard } from "react-native"
import { FormProvider, useForm } from "react-hook-form"
import { object } from "yup"
import { FormField } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { emailSchema } from "@/utils/forms/emailSchema"
import { useFormChange } from "@/utils/forms/useFormChange"

const schema = object({ email: emailSchema })

export const useResetPasswordForm = () => {
  const rootStore = useStores()
  const form = useForm({ defaultValues: { email: "" }, resolver: yupResolver(schema) })
  useFormChange(form, rootStore.authService.resetResetPasswordStatus)

  const submit = useCallback(
    () =>
      form.handleSubmit(({ email }) => {
        // The status is read at the moment of submitting, not from an earlier render, so a second
        // press during the sending does nothing.
        if (rootStore.authService.resetPasswordStatus === "pending") return
        Keyboard.dismiss()
        void rootStore.authService.sendResetPasswordEmail(email)
      })(),
    [form, rootStore],
  )
  // It is rendered as a component, so a new function at each render would remount the field and
  // lose its focus.
  const ResetPasswordForm = useCallback(
    () => (
      <FormProvider {...form}>
        <FormField
          name="email"
          icon="envelope"
          labelTx="textfield-label.email"
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="email"
          returnKeyType="go"
          blurOnSubmit={false}
          onSubmitEditing={submit}
        />
      </FormProvider>
    ),
    [form, submit],
  )
  return { ResetPasswordForm, submit }
}
