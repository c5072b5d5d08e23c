import { createOpenAnswers } from "./createOpenAnswers"

/**
 * What the student has changed and the server hasn't answered yet, also what waits for an earlier answer before it
 * goes out. A refusal counts until they have read it, a profile for as long as they edit it, and a purchase while
 * something is at stake. Whatever would end it waits for it first: a sign-out, a restart of the app.
 */
export const openChanges = createOpenAnswers()
