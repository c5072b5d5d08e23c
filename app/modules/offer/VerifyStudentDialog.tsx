/*
 * Checks an address, sends it through the auth service and follows the status kept there: pending
 * shows as loading, done closes the dialog, and the toasters tell the outcome. The form lives
 * outside the conditional dialog, so its text survives while the screen is covered.
 */
import { yupResolver } from "@hookform/resolvers/yup"
import { useIsFocused } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import { useEffect } from "react"
import { Keyboard } from "react-native"
import { FormProvider, useForm } from "react-hook-form"
import { object } from "yup"
import { FormDialog, FormField } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { emailSchema } from "@/utils/forms/emailSchema"
import { useEvent } from "@/utils/useEvent"
import { VerifyStudentToasters } from "./VerifyStudentToasters"

/**
 * Just the members used here, so any object that has these three will do.
 */
type Offer = {
  key: string
  showVerifyStudentDialog: boolean
  setShowVerifyStudentDialog: (show?: boolean) => void
}

/**
 * The resolver hands the transformed value to the submit handler, so the address goes out in lower
 * case while the field keeps what was typed.
 */
const schema = object({ email: emailSchema.lowercase() })

/** Asks for a student address, which proves that the offer is open to this user. */
export const VerifyStudentDialog = observer(({ offer }: { offer: Offer }) => {
  const { authService } = useStores()
  const { verifyStudentEmailStatus } = authService
  // A screen beneath may be about an offer as well.
  const isFocused = useIsFocused()
  const form = useForm({ defaultValues: { email: "" }, resolver: yupResolver(schema) })

  // Unlike dismiss, this leaves the status alone; a reset here would take the success message away
  // before it is seen.
  const close = useEvent(() => offer.setShowVerifyStudentDialog())
  useEffect(() => {
    if (verifyStudentEmailStatus === "done") close()
  }, [close, verifyStudentEmailStatus])

  // Cancelling also clears an old outcome and the typed text, so the next opening starts afresh.
  const dismiss = () => {
    offer.setShowVerifyStudentDialog()
    authService.resetVerifyStudentEmailStatus()
    form.reset()
  }
  const send = form.handleSubmit(({ email }) => {
    // Validation is asynchronous, so the status is read from the service at this moment and not
    // from the last render. A second press while a mail is pending sends nothing.
    if (authService.verifyStudentEmailStatus === "pending") return
    Keyboard.dismiss()
    void authService.verifyStudentEmail(email, { page: "offer", key: offer.key })
  })

  return (
    <FormProvider {...form}>
      {isFocused && offer.showVerifyStudentDialog && (
        <FormDialog
          titleTx="onboarding.verify-student-email.dialog.title"
          messageTx="onboarding.verify-student-email.dialog.message"
          submitButton={{
            tx: "onboarding.verify-student-email.dialog.send-verificaton-email:button-text",
            trailingIcon: "paper-airplane",
            loading: verifyStudentEmailStatus === "pending",
            onPress: () => void send(),
          }}
          onCancel={dismiss}
        >
          <FormField
            name="email"
            labelTx="onboarding.verify-student-email.dialog.student-email:input-label"
            keyboardType="email-address"
            autoComplete="email"
            autoCapitalize="none"
            returnKeyType="done"
            onKeyPress={authService.resetVerifyStudentEmailStatus}
          />
        </FormDialog>
      )}
      {isFocused && <VerifyStudentToasters />}
    </FormProvider>
  )
})
