import { createOpenAnswers } from "./createOpenAnswers"

/**
 * What the student has changed and the server hasn't answered yet, also what waits for an earlier answer before it
 * goes out. A refusal counts until they have read it, and what they write or buy until they are done with it. Whatever
 * would end it waits for it first: a sign-out, a restart of the app.
 */
export const openChanges = createOpenAnswers()
