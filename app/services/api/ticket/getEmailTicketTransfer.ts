/*
 * Looks up one transfer by its key and returns it under `emailTicketTransfer`, reduced to a key
 * and an e-mail address.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"

type EmailTicketTransferDto = { emailTicketTransferKey: string; email: string }

/** Fetches to whom a ticket was sent by e-mail. */
export const getEmailTicketTransfer = (emailTicketTransferKey: string) => async (client: HttpClient) => {
  const response = await client.get<EmailTicketTransferDto>(
    `v5/email-ticket-transfers/${pathSegment(emailTicketTransferKey)}`,
  )
  // The key in the result is taken from the answer, not from the argument.
  return readBody("GET /v5/email-ticket-transfers/:emailTicketTransferKey", response, (dto) => ({
    emailTicketTransfer: { key: dto.emailTicketTransferKey, email: dto.email },
  }))
}
