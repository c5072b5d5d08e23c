/*
 * Turns the shared verification status into at most one message: the service's error text, a fixed
 * success text, or nothing while idle or pending.
 */
import { observer } from "mobx-react-lite"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { Toaster } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { Time } from "@/utils/Time"

/** Tell how the mail to a student address went, also after its dialog has closed. */
export const VerifyStudentToasters = observer(() => {
  const { authService } = useStores()
  const { verifyStudentEmailStatus, verifyStudentEmailErrorMessage } = authService
  const { bottom } = useSafeAreaInsets()
  // Dismissal resets the status, and that is what removes the message, since nothing here
  // remembers that it was shown.
  const place = {
    modalHost: "root",
    marginHorizontal: "screenPadding",
    bottomInset: bottom,
    timeout: 5 * Time.SECOND,
    onDismiss: authService.resetVerifyStudentEmailStatus,
  } as const

  // The keys differ so that going from error to done mounts a new toaster instead of reusing the
  // old one with its state.
  if (verifyStudentEmailStatus === "error")
    return <Toaster key="error" variant="alert" text={verifyStudentEmailErrorMessage} {...place} />
  if (verifyStudentEmailStatus === "done")
    return (
      <Toaster
        key="done"
        variant="success"
        tx="onboarding.verify-student-email.email-sent:toaster-message"
        {...place}
      />
    )
  return null
})
