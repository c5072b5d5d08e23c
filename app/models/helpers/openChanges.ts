import { createOpenAnswers } from "./createOpenAnswers"

/**
 * What the student has changed and the server hasn't answered yet, also what waits for an earlier answer before it
 * goes out. Whatever would end it waits for it first: a sign-out, a restart of the app.
 */
export const openChanges = createOpenAnswers()
