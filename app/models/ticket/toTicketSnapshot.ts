import type { IAnyType } from "mobx-state-tree"

import { definedFields } from "@/utils/definedFields"
import { logger } from "@/utils/logger/LoggerIndex"

import { checkType } from "../helpers/checkType"
import { fittingFields } from "../helpers/fittingFields"
import { RequestedInfoAnswerModel } from "./RequestedInfoAnswerModel"
import { TicketMembershipModel, TicketModel, type TicketSnapshot } from "./TicketModel"

/** Those that can be read, or nothing if there are none. */
const fittingItems = <Item>(type: IAnyType, items: readonly Item[] | null | undefined) => {
  const fitting = (items ?? []).filter((item) => {
    try {
      checkType(type, item)
      return true
    } catch (error) {
      logger.error(error)
      return false
    }
  })
  return fitting.length > 0 ? fitting : null
}

/** Leaves out the details that can't be read: they must not keep the ticket from opening the door. */
export const toTicketSnapshot = ({ memberships, requestedInfoAnswers, ...ticket }: TicketSnapshot) => {
  const readable = {
    ...ticket,
    memberships: fittingItems(TicketMembershipModel, memberships),
    requestedInfoAnswers: fittingItems(RequestedInfoAnswerModel, requestedInfoAnswers),
  }
  return definedFields(fittingFields(TicketModel, readable)) as TicketSnapshot
}
