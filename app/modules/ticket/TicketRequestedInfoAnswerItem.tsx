/*
 * Shows one question with its number, the answer as text and, where the answer changed the price,
 * a line about that.
 */
import { observer } from "mobx-react-lite"
import { Box, Text } from "@/components/ComponentsIndex"
import { type RequestedInfoAnswer, RequestedInfoType } from "@/models/ModelsIndex"

/**
 * Turns each type of answer into one text. A multiple choice question without a selected option
 * gives undefined, so there is no label to show.
 */
const getAnswerText = (answer: RequestedInfoAnswer) => {
  switch (answer.type) {
    case RequestedInfoType.CHECKBOX:
      return answer.isChecked ? "Yes" : "No"
    case RequestedInfoType.FREE_TEXT:
      return answer.answer
    case RequestedInfoType.MULTI_CHOICE:
      return answer.selectedOption?.label
  }
}

type TicketRequestedInfoAnswerItemProps = { requestedInfoAnswer: RequestedInfoAnswer }

export const TicketRequestedInfoAnswerItem = observer(
  ({ requestedInfoAnswer }: TicketRequestedInfoAnswerItemProps) => {
    // The index counts from 0, so index 0 is shown as "1." before the question. The price line
    // depends on the amount and not on the label, which may be missing and is then replaced by an
    // empty text.
    const { index, question, priceIncrement, priceIncrementLabel: priceLabel } = requestedInfoAnswer
    return (
      <Box gap="relatedContentMargin">
        <Text text={`${index + 1}. ${question}`} fontSize={14} lineHeight={21} />
        <Text text={getAnswerText(requestedInfoAnswer)} fontSize={16} lineHeight={24} />
        {priceIncrement !== 0 && (
          <Text
            tx="ticket.requested-info-answer-additional-cost"
            txOptions={{ priceLabel: priceLabel ?? "" }}
            color="requestedInfoPriceIncrementLabel"
          />
        )}
      </Box>
    )
  },
)
