/*
 * Turns the code of a refused transfer into a translated sentence. `getMessage` picks the text and
 * throws when the code is unknown or the metadata lacks what the text needs.
 * `transferTicketErrorMessage` catches that, logs it and falls back to the generic text, so its
 * caller gets a message either way.
 */
import { translate } from "@/i18n/I18nIndex"
import { logger } from "@/utils/logger/LoggerIndex"

export type TransferTicketError = { code: string; metadata?: unknown }

type Metadata = { userSemester: number; allowedSemesters: number[]; membershipTypeName: string }

const getMessage = (code: string, metadata: unknown) => {
  // Codes "0" and "4" need no metadata, so null must not throw here. For "1" it throws later, at
  // `join`.
  const { userSemester: semester, allowedSemesters, membershipTypeName } = (metadata ?? {}) as Metadata
  const membershipName = membershipTypeName

  switch (code) {
    case "0":
      return translate("ticket.transfer.error.recipient-does-not-exist")
    case "1": {
      // Allowed semesters [1, 2, 3] give "1, 2, 3" and a count of 3.
      const semesters = {
        semester,
        allowedSemesters: allowedSemesters.join(", "),
        count: allowedSemesters.length,
      }
      return translate("ticket.transfer.error.recipient-has-wrong-semester", semesters)
    }
    case "2":
      return translate("ticket.transfer.error.recipient-does-not-have-required-membership", {
        membershipName,
      })
    case "3":
      return translate("ticket.transfer.error.recipient-does-not-have-membership-with-discount", {
        membershipName,
      })
    case "4":
      return translate("ticket.transfer.error.recipient-ticket-count-exceeded")
    default:
      throw new Error(`The ticket was refused for an unknown reason: ${code}`)
  }
}

/** Tells why somebody can't be given a ticket. */
export const transferTicketErrorMessage = ({ code, metadata }: TransferTicketError) => {
  try {
    return getMessage(code, metadata)
  } catch (error) {
    logger.error(error)
    return translate("error.generic")
  }
}
