/*
 * Keeps outgoing mails in the state instead of sending them, and applies what their links and a
 * password change do to users and accounts. sendMail stores a mail under a random code that is
 * also the end of its link; mailByCode leads from that code back to the mail, which confirmAddress
 * then acts upon.
 */
import { randomUUID } from "node:crypto"

import { OWN_ORIGIN } from "../server/ownOrigin"
import type { State } from "../createState"
import { userByUid } from "./IdentityUser"

/**
 * The keys also make up the kinds of Mail, so a new kind starts with a subject here.
 */
const subjects = {
  "verify-email": "Confirm your email address",
  "verify-student-email": "Confirm your student email address",
  "reset-password": "Choose a new password",
  ticket: "Your ticket",
}

/** No mail leaves the machine: `GET /control/mails` shows them, and their links work. */
export type Mail = {
  kind: keyof typeof subjects
  to: string
  subject: string
  link: string
  code: string
  uid: string
  redirectUrl: string | null
  /** The text that opens the door, in a mail that brings a ticket. */
  ticketKey?: string
  sentAt: number
}

/**
 * The caller's fields are spread first, so the computed ones replace them; a redirectUrl left out
 * is stored as null.
 */
export const sendMail = (
  state: State,
  mail: Pick<Mail, "kind" | "to" | "uid" | "ticketKey"> & { redirectUrl?: string | null },
) => {
  const code = randomUUID()
  state.mails.push({
    ...mail,
    code,
    subject: subjects[mail.kind],
    link: `${OWN_ORIGIN}/mail-link/${code}`,
    redirectUrl: mail.redirectUrl ?? null,
    sentAt: Date.now(),
  })
}

export const mailByCode = (state: State, code: unknown) => state.mails.find((mail) => mail.code === code)

const ONE_YEAR = 365 * 24 * 3600 * 1000

/** What opening the link of a verification mail does. */
export const confirmAddress = (state: State, mail: Mail) => {
  const user = userByUid(state.identityUsers, mail.uid)
  if (mail.kind === "verify-email" && user) user.emailVerified = true
  // From here on only student mails count, and they change the account, not the identity user.
  if (mail.kind !== "verify-student-email") return

  const account = state.accounts.find(({ userKey }) => userKey === mail.uid)
  const workspace = account?.workspaces.find(({ type }) => type === "student")
  // Comparing the type again looks redundant after the search, but it narrows the workspace to the
  // student kind for the compiler.
  if (!account || workspace?.type !== "student") return
  workspace.verifiedStudentUntil = Date.now() + ONE_YEAR
  // The Set keeps the address from being listed twice when the link is opened again, though the
  // year above then starts anew.
  account.additionalEmails = [...new Set([...(account.additionalEmails ?? []), mail.to])]
}

/**
 * Moving tokensValidSince makes readRefreshToken turn down refresh tokens issued earlier. An
 * unknown uid changes nothing.
 */
export const setPassword = (state: State, uid: string, password: string) => {
  const user = userByUid(state.identityUsers, uid)
  if (user) Object.assign(user, { password, tokensValidSince: Date.now() })
}
