/*
 * Prints one question with its number and the answer below it in a secondary colour. How the
 * answer becomes text depends on the type of the question.
 */
import { Box, Text } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import type { MembershipQuestion } from "@/models/membership/MembershipQuestionModel"

const getAnswerText = (question: MembershipQuestion) => {
  switch (question.type) {
    case "checkbox": {
      const answer = question.isChecked ? "yes" : "no"
      return translate(`membership-application.detail-screen.answers-section.checkbox-answer.${answer}`)
    }
    case "freetext":
      return question.answer
    // Without a selected option the result is undefined, so the row keeps its question and has no
    // answer text.
    case "multichoice":
      return question.selectedOption?.label
  }
}

type QuestionAnswerListItemProps = { question: MembershipQuestion; index: number }

/**
 * The index counts from zero and the label from one: index 0 with the question "Voice?" reads "1.
 * Voice?".
 */
export const QuestionAnswerListItem = ({ question, index }: QuestionAnswerListItemProps) => (
  <Box gap="relatedContentMarginSm">
    <Text text={`${index + 1}. ${question.question}`} />
    <Text text={getAnswerText(question)} color="textSecondary" />
  </Box>
)
