/*
 * Takes the password and submits the sign-up form that the earlier pages have filled. signUp only
 * starts the request; the move to the next page comes from the effect, once authService reports a
 * pending verification. Invalid fields on an earlier page bring the user back there.
 */
import { observer } from "mobx-react-lite"
import { useEffect } from "react"
import { Keyboard } from "react-native"
import { type FieldErrors, useFormContext } from "react-hook-form"
import { Alert, Button, FormField } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { SignUpHeader } from "@/modules/ModulesIndex"
import { TermsLine } from "@/modules/onboarding/TermsLine"
import type { CreateUserForm } from "@/services/api/account/createUser"
import { delay } from "@/utils/delay"
import { useEvent } from "@/utils/useEvent"
import { ScrollingStep } from "../pager/ScrollingStep"
import type { StepProps } from "../pager/StepProps"
import { getFirstFailingPage } from "../steps/getFirstFailingPage"
import type { SignupFields } from "./useSignupForm"

/** Until the page has left the view. */
const MOVE = 200

/** The page that creates the account. */
export const SetPassword = observer(({ scroll, step }: StepProps) => {
  const rootStore = useStores()
  const { status, errorTx } = rootStore.onboardingStore
  const { verificationPending } = rootStore.authService
  const { handleSubmit } = useFormContext<SignupFields, unknown, CreateUserForm>()

  const goOn = useEvent(() => scroll(step))
  // Also runs on mount, so a verification that is already pending moves on at once. Coming back
  // later doesn't change the flag, so the user isn't pushed forward again.
  useEffect(() => {
    if (verificationPending) goOn()
  }, [goOn, verificationPending])

  const goBack = async () => {
    // step counts from 1 and pages from 0: with step 4 this is page 3, the previous one is 2 and
    // the next one 4.
    scroll(step - 2)
    // Resetting right away would take the alert or the loading state off the page while it is
    // still sliding out.
    await delay(MOVE)
    rootStore.onboardingStore.resetCreateUserStatus()
  }
  const signUp = (form: CreateUserForm) => {
    Keyboard.dismiss()
    void rootStore.onboardingStore.signup(form)
  }
  const showFailure = (errors: FieldErrors<SignupFields>) => {
    const page = getFirstFailingPage(Object.keys(errors))
    // An error on this very page needs no move, only one on another page does.
    if (page !== step - 1) scroll(page)
  }
  // Whoever has come back from the next page has an account by now.
  const submit = () => (verificationPending ? scroll(step) : void handleSubmit(signUp, showFailure)())

  return (
    <ScrollingStep onBack={() => void goBack()}>
      <Alert status={status} txOnError={errorTx} marginBottom="contentMarginMd" />
      <SignUpHeader title="onboarding.set-password.title" order={step} />
      <FormField
        name="password"
        icon="lock-closed"
        labelTx="textfield-placeholder.password"
        helperTx="onboarding.set-password.instructions"
        secureTextEntry
        autoCapitalize="none"
        autoComplete="new-password"
        returnKeyType="done"
      />
      <TermsLine
        textTx="onboarding.set-password.terms-and-condtions.part-1:info-text"
        linkTx="onboarding.set-password.terms-and-condtions.part-2:link-text"
        marginVertical="contentMarginMd"
      />
      <Button tx="button.signup" loading={status === "pending"} onPress={submit} />
    </ScrollingStep>
  )
})
