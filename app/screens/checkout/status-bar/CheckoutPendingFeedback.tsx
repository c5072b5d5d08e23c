/*
 * Steps through eight texts, each set by a timer that the previous step starts. Mounting begins at
 * step 0, so a new wait starts over.
 */
import { useEffect, useState } from "react"

import { StatusBar } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"

import { getFeedbackTime, LAST_FEEDBACK_STEP } from "./getFeedbackTime"

const steps = ["1", "2", "3", "4", "5", "6", "7", "8"] as const

/** Reassures whoever waits for a reservation, with a new text now and then. */
export const CheckoutPendingFeedback = () => {
  const [step, setStep] = useState(0)

  useEffect(() => {
    // The last text sets no timer and stays until the component goes.
    if (step === LAST_FEEDBACK_STEP) return
    const timer = setTimeout(() => setStep(step + 1), getFeedbackTime(step))
    return () => clearTimeout(timer)
  }, [step])

  // Step 0 reads index -1 and finds nothing, which keeps the first five seconds silent; step 1
  // reads "1".
  const name = steps[step - 1]
  if (!name) return null
  const text = `${translate("checkout.pending-feedback.do-not-leave-this-page")}\n${translate(`checkout.pending-feedback.${name}`)}`
  return <StatusBar role="status" text={text} />
}
