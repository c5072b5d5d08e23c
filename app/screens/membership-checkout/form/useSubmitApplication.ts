import { useNavigation } from "@react-navigation/native"
import type { ApplicationForm, MembershipCartWithQuestions } from "@/models/cart/MembershipCartModel"
import { useAttempt } from "../useAttempt"
import { useCloseCheckout } from "../useCloseCheckout"

/**
 * Sends the answers of an application that is being reviewed. All others go on to the checkout with them, by way of the
 * periods where an invitation names none.
 */
export const useSubmitApplication = (membershipCart: MembershipCartWithQuestions) => {
  const navigation = useNavigation()
  const close = useCloseCheckout()
  const { attempt, ...failure } = useAttempt()

  const submit = async (form: ApplicationForm) => {
    membershipCart.setApplicationForm(form)
    const { shouldUpdateApplicationAnswersOnRequest, shouldUpdateApplicationAnswers, readyForCheckout } =
      membershipCart

    if (shouldUpdateApplicationAnswersOnRequest || shouldUpdateApplicationAnswers) {
      const isSent = await attempt(
        shouldUpdateApplicationAnswersOnRequest
          ? membershipCart.updateApplicationAnswersOnRequest
          : membershipCart.updateApplicationAnswers,
      )
      if (!isSent) return
      // Shows the new answers, and where the application stands now.
      void membershipCart.membershipType.getDetails()
      close()
    } else navigation.navigate(readyForCheckout ? "checkoutScreen" : "membershipPeriods")
  }
  return { submit, ...failure }
}
