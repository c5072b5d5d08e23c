/*
 * Finds the semester in a user's student workspace and matches it with a ticket type.
 */
import type { State } from "../createState"
import type { TicketType } from "../data/ticketTypes"

export const semesterOf = (state: State, userKey: string) => {
  const account = state.accounts.find((candidate) => candidate.userKey === userKey)
  return account?.workspaces.find((workspace) => workspace.type === "student")?.semester ?? null
}

/**
 * Without a list everybody may buy; with one, users without a semester are left out.
 */
export const isForSemester = ({ allowedSemesters }: TicketType, semester: number | null) =>
  allowedSemesters === null || (semester !== null && allowedSemesters.includes(semester))
