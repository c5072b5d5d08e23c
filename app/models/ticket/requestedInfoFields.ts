import { types } from "mobx-state-tree"

/** What all questions to ticket buyers have in common. */
export const requestedInfoFields = { id: types.string, index: types.number, question: types.string }
