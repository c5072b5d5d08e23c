import { assertUnreachable } from "@/utils/assertUnreachable"

import type { OperationStatus } from "../../helpers/status"

/** Names the state of a scan so that it can't be taken for that of a ticket. */
export const getConsumeTicketStatus = (status: OperationStatus) => {
  switch (status) {
    case "idle":
      return "consumeTicketIdle"
    case "pending":
      return "consumeTicketPending"
    case "done":
      return "consumeTicketDone"
    case "error":
      return "consumeTicketError"
    default:
      return assertUnreachable(status)
  }
}
