import { yupResolver } from "@hookform/resolvers/yup"
import { compareStructural, computed } from "mobx"
import { memo, useCallback, useMemo } from "react"
import { Keyboard } from "react-native"
import { FormProvider, useForm } from "react-hook-form"
import { object, string } from "yup"
import { useStoreReaction } from "@/hooks/start/useStoreReaction"
import { translate } from "@/i18n/I18nIndex"
import { AuthStatus } from "@/models/ModelsIndex"
import { type RootStore, useStores } from "@/models/root-store/RootStoreIndex"
import { emailSchema } from "@/utils/forms/emailSchema"
import { useFormChange } from "@/utils/forms/useFormChange"
import { required } from "@/utils/forms/required"
import { SignInFields } from "./SignInFields"

const schema = object({
  email: emailSchema,
  password: string().required(required),
})

const noCredentials = { email: "", password: "" }

const getOutcome = ({ authService, accountService, showMainStack }: RootStore) => {
  const isPending = authService.signInStatus === "pending"
  const hasFailed = authService.signInStatus === "error" || accountService.status === "error"
  // Once signed in, the student's data still has to load before another screen takes over.
  const isEntering =
    authService.authStatus === AuthStatus.Authenticated &&
    !accountService.showRoleStudentOnboardingScreen &&
    !showMainStack

  return {
    signInStatus: isPending ? "pending" : hasFailed ? "error" : isEntering ? "pending" : "idle",
    signInError: authService.errorTx ? translate(authService.errorTx) : accountService.getAccountError,
  } as const
}

/** The sign-in form with its outcome. Call it within an observer. */
export const useSignInForm = (defaultValues = noCredentials) => {
  const rootStore = useStores()
  const form = useForm({ defaultValues, resolver: yupResolver(schema) })
  useFormChange(form, rootStore.authService.forgetSignInError)

  const submit = useCallback(
    () =>
      form.handleSubmit((credentials) => {
        if (rootStore.authService.signInStatus === "pending") return
        Keyboard.dismiss()
        // The form doesn't wait: the stores tell how it goes.
        void rootStore.authService.signIn(credentials)
      })(),
    [form, rootStore],
  )
  const SignInForm = useMemo(
    () =>
      memo(function SignInForm() {
        return (
          <FormProvider {...form}>
            <SignInFields onSubmit={submit} />
          </FormProvider>
        )
      }),
    [form, submit],
  )
  // No password stays behind for the next user.
  useStoreReaction(
    ({ authService }) => authService.isSignedIn,
    (isSignedIn) => isSignedIn || form.reset(),
  )

  // Signing in changes the stores many times over, the outcome hardly ever.
  const outcome = useMemo(
    () => computed(() => getOutcome(rootStore), { equals: compareStructural }),
    [rootStore],
  )
  return { SignInForm, submit, ...outcome.get() }
}
