import type { IAnyType } from "mobx-state-tree"

import { definedFields } from "@/utils/definedFields"
import { logger } from "@/utils/logger/LoggerIndex"

import { checkType } from "../helpers/checkType"
import { fittingFields } from "../helpers/fittingFields"
import { RequestedInfoAnswerModel } from "./RequestedInfoAnswerModel"
import { TicketMembershipModel, TicketModel, type TicketSnapshot } from "./TicketModel"

const fittingItems = <Item>(type: IAnyType, items: readonly Item[] | null | undefined) =>
  items?.filter((item) => {
    try {
      checkType(type, item)
      return true
    } catch (error) {
      logger.error(error)
      return false
    }
  })

/** Leaves out the details that can't be read: they must not keep the ticket from opening the door. */
export const toTicketSnapshot = ({ memberships, requestedInfoAnswers, ...ticket }: TicketSnapshot) => {
  const readable = {
    ...ticket,
    memberships: fittingItems(TicketMembershipModel, memberships) ?? null,
    requestedInfoAnswers: fittingItems(RequestedInfoAnswerModel, requestedInfoAnswers) ?? null,
  }
  return definedFields(fittingFields(TicketModel, readable)) as TicketSnapshot
}
