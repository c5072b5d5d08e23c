/*
 * Draws one numbered question of a membership application and chooses its input by the question's
 * type. The inputs write to the enclosing form under the question's key, so the card itself holds
 * no answer.
 */
import { observer } from "mobx-react-lite"
import { Box, type BoxProps } from "@/components/box/Box"
import { Text } from "@/components/text/Text"
import { translate } from "@/i18n/I18nIndex"
import type { MembershipQuestion } from "@/models/membership/MembershipQuestionModel"
import { MembershipQuestionCheckbox } from "./MembershipQuestionCheckbox"
import { MembershipQuestionFreetext } from "./MembershipQuestionFreetext"
import { MembershipQuestionMultichoice } from "./MembershipQuestionMultichoice"

/**
 * Children are left out because the card fills the box itself; the other box props reach the
 * outermost box in both layouts.
 */
type MembershipQuestionCardProps = Omit<BoxProps, "children"> & { membershipQuestion: MembershipQuestion }

/** A question of an application, with a field of the form around it. */
export const MembershipQuestionCard = observer((props: MembershipQuestionCardProps) => {
  const { membershipQuestion, ...rest } = props
  const { index, isRequired, question, type } = membershipQuestion
  // The index starts at zero, so the first question shows as "1.".
  const number = `${index + 1}.`

  // A checkbox has the question as its own label, so only the number stands beside it. Checking
  // the type here also narrows it to freetext and multichoice for the choice below.
  if (type === "checkbox") {
    return (
      <Box flexDirection="row" alignItems="center" gap="relatedContentMargin" {...rest}>
        <Text text={number} />
        <MembershipQuestionCheckbox checkbox={membershipQuestion} />
      </Box>
    )
  }
  // A question that must be answered gets no mark; the others get the translated word in brackets
  // after the question.
  const optional = isRequired ? "" : ` (${translate("form:generic.optional-form-field-indicator")})`
  return (
    <Box gap="relatedContentMarginLg" {...rest}>
      <Text text={`${number} ${question}${optional}`} />
      {type === "freetext" ? (
        <MembershipQuestionFreetext freetext={membershipQuestion} />
      ) : (
        <MembershipQuestionMultichoice multichoice={membershipQuestion} />
      )}
    </Box>
  )
})
