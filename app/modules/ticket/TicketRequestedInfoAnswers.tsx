/*
 * Lists the answers given with a ticket under a title, in the order they arrive, with a separator
 * between neighbours. Three answers get two separators, as the first has none above it.
 */
import { Fragment } from "react"
import { observer } from "mobx-react-lite"
import { Separator } from "@/components/ComponentsIndex"
import type { RequestedInfoAnswer } from "@/models/ModelsIndex"
import { PerforatedBox } from "./PerforatedBox"
import { TICKET_ITEM_PADDING, TICKET_SECTION_TITLE_BOTTOM_MARGIN } from "./ticketLayout"
import { TicketRequestedInfoAnswerItem } from "./TicketRequestedInfoAnswerItem"
import { TicketSectionTitle } from "./TicketSectionTitle"

/**
 * TicketItem renders this section only for a ticket that passes its guard for answers.
 */
type TicketRequestedInfoAnswersProps = {
  /**
   * Each id serves as a key and must be unique in the list. The number shown before a question
   * comes from the answer's own index, not from its position here.
   */
  requestedInfoAnswers: readonly RequestedInfoAnswer[]
  perforateBottom: boolean
}

/** What the buyer told the organiser. */
export const TicketRequestedInfoAnswers = observer(
  ({ requestedInfoAnswers, perforateBottom }: TicketRequestedInfoAnswersProps) => (
    <PerforatedBox perforateBottom={perforateBottom} padding={TICKET_ITEM_PADDING}>
      <TicketSectionTitle
        titleTx="ticket.section-title.requested-information-answers"
        marginBottom={TICKET_SECTION_TITLE_BOTTOM_MARGIN}
      />
      {requestedInfoAnswers.map((requestedInfoAnswer, position) => (
        <Fragment key={requestedInfoAnswer.id}>
          {position > 0 && <Separator marginVertical="ml" />}
          <TicketRequestedInfoAnswerItem requestedInfoAnswer={requestedInfoAnswer} />
        </Fragment>
      ))}
    </PerforatedBox>
  ),
)
