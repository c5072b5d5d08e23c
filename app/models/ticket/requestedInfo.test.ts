/*
 * Sends one answer of each of three kinds through the mapper into a model and back through the DTO
 * mapper, and expects the very data it began with. The models are checked on the way for their
 * price labels and their sorted options, and a fourth, unknown kind has to throw.
 */
import type { RequestedInfoAnswerDto } from "@/services/api/ticket/RequestedInfoDto"
import { requestedInfoAnswerDtoMapper } from "@/services/api/ticket/requestedInfoAnswerDtoMapper"
import { requestedInfoAnswerMapper } from "@/services/api/ticket/requestedInfoAnswerMapper"

import { RequestedInfoAnswerModel } from "./RequestedInfoAnswerModel"

const option = (index: number, priceIncrement = 0) => ({
  ...{ id: `option-${index}`, index, label: String(index), priceIncrement },
})
/**
 * Out of order by index: `optionsByIndex` has to sort them, while the way back must still give 2,
 * 0, 1.
 */
const options = [option(2, 2_500), option(0), option(1)]

const answers: RequestedInfoAnswerDto[] = [
  { type: "FREE_TEXT", id: "q1", index: 0, isRequired: true, question: "Who?", answer: "Ada" },
  { type: "CHECKBOX", id: "q2", index: 1, priceIncrement: 1_000, question: "Drink?", isChecked: true },
  {
    ...{ type: "MULTI_CHOICE", id: "q3", index: 2, isRequired: false, question: "Food?" },
    ...{ options, selectedOption: options[0]! },
  },
]

test("answers come back to the server as it sent them", () => {
  const held = answers.map((answer) =>
    RequestedInfoAnswerModel.create(requestedInfoAnswerMapper("SEK")(answer)),
  )
  expect(held.map((answer) => requestedInfoAnswerDtoMapper(answer))).toEqual(answers)
  // The third label comes from the selected option: 2_500 shows as 25 kr, so amounts count
  // hundredths.
  expect(held.map(({ priceIncrementLabel }) => priceIncrementLabel)).toEqual(["Free", "+ 10 kr", "+ 25 kr"])
  expect(held[2]).toMatchObject({ optionsByIndex: [{ index: 0 }, { index: 1 }, { index: 2 }] })
})

test("an answer of an unknown kind is refused without being quoted", () => {
  const answer = { ...answers[0], type: "VOICE" } as unknown as RequestedInfoAnswerDto
  // Both anchors are needed: a message that went on to quote "Ada" would fail.
  expect(() => requestedInfoAnswerMapper("SEK")(answer)).toThrow(/^Didn't expect an object of type "VOICE"$/)
})
