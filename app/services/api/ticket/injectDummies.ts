/*
 * Replaces a ticket's memberships and answers with fixed samples and keeps its other fields. The
 * samples are built once, when the module loads, so each ticket gets the same arrays.
 */
import type { RequestedInfoAnswerDto } from "./RequestedInfoDto"
import type { TicketDto } from "./ticketMapper"

const now = Date.now()

const ticketMmbershipDummies = Array.from({ length: 3 }, () => ({
  name: "Membership type name",
  logoUrl: "url",
  memberName: "Ada Lindqvist",
  validFrom: now,
  expiredAt: now,
}))

/**
 * The food answer below picks options[1], so this list needs at least two entries.
 */
const options = [
  { id: "standard", index: 0, label: "Standard", priceIncrement: 0 },
  { id: "vegan", index: 1, label: "Vegan", priceIncrement: 20 },
]

/**
 * The indexes run 0, 5, 2: the list isn't in index order, and ticketMapper sorts it after mapping.
 */
const requestedInfoAnswerDummies: RequestedInfoAnswerDto[] = [
  { type: "CHECKBOX", id: "drink", index: 0, priceIncrement: 20, question: "With a drink?", isChecked: true },
  {
    ...{ type: "FREE_TEXT", id: "table", index: 5, isRequired: true },
    question: "Whom would you like to sit with?",
    answer: "Whoever likes to sing",
  },
  {
    ...{ type: "MULTI_CHOICE", id: "food", index: 2, isRequired: true },
    question: "Which food do you eat?",
    options,
    selectedOption: options[1]!,
  },
]

/** For developers: gives a ticket something to show in each of its sections. */
export const injectDummies = (ticket: TicketDto): TicketDto => ({
  ...ticket,
  memberships: ticketMmbershipDummies,
  requestedInfoAnswers: requestedInfoAnswerDummies,
})
