import { observable } from "mobx"

import type { TestCard } from "./TestCard"

export type CardChoice = { card: TestCard; save: boolean }

export type CardQuestion = {
  savedCards: TestCard[]
  chosen?: CardChoice
  /** Without a choice, the buyer has closed the sheet. */
  answer: (choice?: CardChoice) => void
}

/** What the open test sheet asks. */
export const cardQuestion = observable.box<CardQuestion | undefined>(undefined, { deep: false })
