/*
 * Runs the form with a membership's questions: it binds the cart to react-hook-form, lists a card
 * for each question and submits through useSubmitApplication. The cards receive no form props, as
 * the form is provided to them through context. A valid form goes to submit, and an invalid one
 * leads the student to the first question that needs attention.
 */
import { isAlive } from "mobx-state-tree"
import { useRef } from "react"
import { FormProvider } from "react-hook-form"
import { observer } from "mobx-react-lite"
import { DetailHeader, MembershipQuestionCard, Screen } from "@/components/ComponentsIndex"
import { QuestionList, type QuestionListHandle } from "@/components/form/QuestionList"
import type { MembershipCartWithQuestions } from "@/models/cart/MembershipCartModel"
import type { MembershipQuestion } from "@/models/membership/MembershipQuestionModel"
import { logger } from "@/utils/logger/LoggerIndex"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import { FailureToaster } from "../FailureToaster"
import { FormButtonStack } from "./FormButtonStack"
import { useMembershipApplicationForm } from "./useMembershipApplicationForm"
import { useSubmitApplication } from "./useSubmitApplication"

type FormComponentProps = { membershipCart: MembershipCartWithQuestions }

/**
 * Kept outside the component so that the list gets the same function on every render.
 */
const renderMembershipApplicationFormField = ({ item }: { item: MembershipQuestion }) => (
  <MembershipQuestionCard membershipQuestion={item} />
)

export const MembershipApplicationFormComponent = observer(({ membershipCart }: FormComponentProps) => {
  const { questions } = membershipCart.membershipType.details
  const list = useRef<QuestionListHandle>(null)
  const form = useMembershipApplicationForm(membershipCart)
  // The form's reset is passed along so that the submission can reset the form itself.
  const { submit, hasFailed, forgetFailure } = useSubmitApplication(membershipCart, form.reset)

  // Runs on each focus, so a student who comes back to the form from a later screen does not meet
  // the mark of an earlier submission.
  useNavigationEvents("focus", () => membershipCart.resetHasSubmittedApplicationForm(), [membershipCart])
  useNavigationEvents(
    "remove",
    () => {
      // A sign-out has taken the cart away already.
      if (isAlive(membershipCart)) membershipCart.resetApplicationForm()
    },
    [membershipCart],
  )

  const send = form.handleSubmit(submit, (errors) => {
    membershipCart.resetApplicationForm()
    logger.debug("The application form is incomplete", Object.keys(errors))
    // The search follows the order of the questions, not that of the errors: with errors on the
    // third and the fifth question it scrolls to index 2. The errors are keyed by question key,
    // the same keys by which the schema is built.
    list.current?.scrollTo(questions.findIndex(({ key }) => errors[key]))
  })

  return (
    <Screen>
      <DetailHeader headerTx="membership-checkout.application-form.header-text" removeBorder />
      <FormProvider {...form}>
        <QuestionList
          ref={list}
          data={[...questions]}
          keyExtractor={({ key }) => key}
          renderItem={renderMembershipApplicationFormField}
        />
      </FormProvider>
      <FailureToaster visible={hasFailed} onDismiss={forgetFailure} />
      <FormButtonStack onSubmit={send} />
    </Screen>
  )
})
