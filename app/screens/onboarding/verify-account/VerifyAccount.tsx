/*
 * Shows the last sign-up page, where the student waits for the address to be verified, and offers
 * a way to cancel. Two hooks do the work in the background: `useVerificationCheck` deals with the
 * verification, and `useMissingRole` moves on to the student role screen if the account lacks that
 * role. The rest is display, driven by the auth store and by whether the cancel sheet is open.
 */
import { observer } from "mobx-react-lite"
import { useState } from "react"
import { Alert } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { SignUpHeader } from "@/modules/ModulesIndex"
import { ScrollingStep } from "../pager/ScrollingStep"
import { useGoToLandingPage } from "../useGoToLandingPage"
import { useMissingRole } from "../useMissingRole"
import { CancelSignupSheet } from "./CancelSignupSheet"
import { OtherAddressNotice } from "./OtherAddressNotice"
import { useVerificationCheck } from "./useVerificationCheck"
import { VerifyAccountButtons } from "./VerifyAccountButtons"
import { VerifyAccountCopy } from "./VerifyAccountCopy"

/** It belongs to the step that created the account. */
const STEP = 5

/** Waits for the student to follow the link in the verification mail. */
export const VerifyAccount = observer(() => {
  const { authService } = useStores()
  // One value decides both whether the alert shows an error and what it says; an empty message
  // leaves it idle.
  const { verifyEmailErrorMessage } = authService
  const goToLandingPage = useGoToLandingPage()
  // The sheet is mounted just while this is true, so it opens without the error of an earlier
  // attempt.
  const [isCancelling, setIsCancelling] = useState(false)
  useVerificationCheck()
  // Reads observable stores, so it relies on this component being an observer to notice when
  // verification is done.
  useMissingRole()

  return (
    <>
      <ScrollingStep>
        <Alert
          status={verifyEmailErrorMessage ? "error" : "idle"}
          textOnError={verifyEmailErrorMessage}
          marginBottom="contentMarginMd"
        />
        <SignUpHeader title="onboarding.verify-account.title" order={STEP} />
        <OtherAddressNotice />
        <VerifyAccountCopy />
        <VerifyAccountButtons gap="contentMarginMd" onCancel={() => setIsCancelling(true)} />
      </ScrollingStep>
      {isCancelling && (
        <CancelSignupSheet onDismiss={() => setIsCancelling(false)} onSuccess={goToLandingPage} />
      )}
    </>
  )
})
