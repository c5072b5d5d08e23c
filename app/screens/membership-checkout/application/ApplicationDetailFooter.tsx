/*
 * Works out the buttons below an application or an invitation from the state of the membership
 * type, and runs the requests behind them. Accepting and checking out go through useOpenCheckout,
 * which navigates, while rejecting, withdrawing and asking for a review go through one shared
 * attempt, so a failure of any of these three shows in the same toaster. The pending statuses live
 * on the model, and reading them in an observer keeps the buttons in step with running requests.
 */
import type { RefObject } from "react"
import type { ScrollView } from "react-native"
import { useNavigation } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import { ButtonStack } from "@/components/ComponentsIndex"
import type { ButtonProps } from "@/components/button/Button"
import type { ButtonStackProps } from "@/components/button/ButtonStack"
import type { FullMembershipTypeWithFullApplication } from "@/models/membership/membershipTypeGuards"
import { usePush } from "@/utils/navigation/usePush"
import { FailureToaster } from "../FailureToaster"
import { useAttempt } from "../useAttempt"
import { useOpenCheckout } from "./useOpenCheckout"

type ApplicationDetailFooterProps = ButtonStackProps & {
  membershipType: FullMembershipTypeWithFullApplication
  /** What lies above the footer. */
  scrollRef: RefObject<ScrollView | null>
}

/** What moves the application on, and the way out of it. */
export const ApplicationDetailFooter = observer((props: ApplicationDetailFooterProps) => {
  // The rest is spread onto the button stack after the computed buttons, so a caller that passes
  // buttons of its own replaces them.
  const { membershipType, scrollRef, ...rest } = props
  const { application, rejectInviteStatus, withdrawApplicationStatus } = membershipType
  const { acceptInvitation, continueCheckout } = useOpenCheckout(membershipType, scrollRef)
  const { attempt, hasFailed, forgetFailure } = useAttempt(membershipType.key)
  const navigation = useNavigation()
  const push = usePush()

  /** An application on its way out goes no further. */
  const isEnding = rejectInviteStatus === "pending" || withdrawApplicationStatus === "pending"
  // Leaves the screen when the request has succeeded. The focus check comes after the wait because
  // the student may have moved on meanwhile, and going back then would close a different screen.
  const end = async (request: Parameters<typeof attempt>[0]) => {
    const hasEnded = await attempt(request)
    if (hasEnded && navigation.isFocused()) navigation.goBack()
  }

  // The first match wins, so the order is a ranking: if an application is both ready for checkout
  // and asked for new answers, the student is offered the checkout. With no match there is no step
  // to take, and the withdraw button stands alone.
  const getNextStep = (): ButtonProps | undefined => {
    if (application.shouldCheckout)
      return {
        tx: "membership-application.detail-screen.continue-checkout:button-text",
        onPress: continueCheckout,
      }
    if (application.requestedAnswersUpdate)
      return {
        tx: "membership-application.detail-screen.update-application:button-text",
        onPress: () => push("membershipApplicationForm"),
      }
    if (application.shouldRequestReview)
      return {
        tx: "membership-application.detail-screen.request-review:button-text",
        loading: membershipType.requestApplicationReviewStatus === "pending",
        onPress: () => void attempt(membershipType.requestApplicationReview),
      }
    return undefined
  }

  // An invitation returns early with accept and reject, so the next step and the withdrawal are
  // for the other types. There, disabled is set after the step is spread, so it holds for
  // whichever step was chosen.
  const getButtons = (): ButtonProps[] => {
    if (application.type === "invitation")
      return [
        {
          tx: "membership-application.detail-screen.accept-invitation:button-text",
          disabled: isEnding,
          onPress: acceptInvitation,
        },
        {
          tx: "membership-application.detail-screen.reject-invitation:button-text",
          variant: "destructive",
          loading: rejectInviteStatus === "pending",
          onPress: () => void end(membershipType.rejectInvite),
        },
      ]
    const nextStep = getNextStep()
    return [
      ...(nextStep ? [{ ...nextStep, disabled: isEnding }] : []),
      {
        tx: "membership-application.detail-screen.withdraw-application:button-text",
        variant: "destructive",
        loading: withdrawApplicationStatus === "pending",
        onPress: () => void end(membershipType.withdrawApplication),
      },
    ]
  }

  return (
    <>
      <FailureToaster visible={hasFailed} onDismiss={forgetFailure} />
      <ButtonStack buttons={getButtons()} {...rest} />
    </>
  )
})
