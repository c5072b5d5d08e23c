/*
 * Shows the answers to a membership's questions in an accordion, with a button below them that
 * opens the application form to change them. The list is filtered by a type guard before it is
 * mapped, so the index counts the rows shown, not the questions: if the second of three is
 * dropped, the remaining two are numbered 1 and 2.
 */
import { observer } from "mobx-react-lite"
import { Box, Button } from "@/components/ComponentsIndex"
import { isMembershipQuestionAnswer } from "@/models/cart/isMembershipQuestionAnswer"
import type { MembershipQuestion } from "@/models/membership/MembershipQuestionModel"
import { DetailAccordionItem } from "@/modules/ModulesIndex"
import { usePush } from "@/utils/navigation/usePush"
import { QuestionAnswerListItem } from "./QuestionAnswerListItem"

export const AnswersSection = observer(({ questions }: { questions: readonly MembershipQuestion[] }) => {
  const push = usePush()
  return (
    <DetailAccordionItem titleTx="membership-application.detail-screen.answers-section.title">
      <Box gap="contentMarginSm" paddingBottom="containerPaddingMd">
        {questions.filter(isMembershipQuestionAnswer).map((question, index) => (
          <QuestionAnswerListItem key={question.key} question={question} index={index} />
        ))}
        <Button
          tx="membership-application.detail-screen.update-answers:button-text"
          variant="secondary"
          onPress={() => push("membershipApplicationForm")}
        />
      </Box>
    </DetailAccordionItem>
  )
})
