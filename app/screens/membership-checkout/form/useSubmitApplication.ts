import type { UseFormReset } from "react-hook-form"
import { useNavigation } from "@react-navigation/native"
import type { ApplicationForm, MembershipCartWithQuestions } from "@/models/cart/MembershipCartModel"
import { useAttempt } from "../useAttempt"
import { useCloseCheckout } from "../useCloseCheckout"
import type { Answers } from "./useMembershipApplicationForm"

/**
 * Sends the answers of an application that is being reviewed. All others go on to the checkout with them, by way of the
 * periods where an invitation names none.
 */
export const useSubmitApplication = (
  membershipCart: MembershipCartWithQuestions,
  resetForm: UseFormReset<Answers>,
) => {
  const navigation = useNavigation()
  const close = useCloseCheckout()
  const { attempt, ...failure } = useAttempt(membershipCart.membershipType.key)

  const submit = async (form: ApplicationForm) => {
    membershipCart.setApplicationForm(form)
    const { shouldUpdateApplicationAnswersOnRequest, shouldUpdateApplicationAnswers, readyForCheckout } =
      membershipCart
    const isUpdate = shouldUpdateApplicationAnswers && !membershipCart.needsNewApplication

    if (shouldUpdateApplicationAnswersOnRequest || isUpdate) {
      const isSent = await attempt(async () => {
        const answer = shouldUpdateApplicationAnswersOnRequest
          ? membershipCart.updateApplicationAnswersOnRequest()
          : membershipCart.updateApplicationAnswers()
        // They are the membership's now, and what another form changes later counts here as well.
        resetForm(undefined, { keepValues: true })
        return answer
      })
      if (isSent) close()
    } else navigation.navigate(readyForCheckout ? "checkoutScreen" : "membershipPeriods")
  }
  return { submit, ...failure }
}
