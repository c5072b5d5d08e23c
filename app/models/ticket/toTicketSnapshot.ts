import type { IAnyType } from "mobx-state-tree"

import { definedFields } from "@/utils/definedFields"

import { fittingFields } from "../helpers/fittingFields"
import { fittingItems } from "../helpers/fittingItems"
import { RequestedInfoAnswerModel } from "./RequestedInfoAnswerModel"
import { TicketMembershipModel, TicketModel, type TicketSnapshot } from "./TicketModel"

/** Nothing if there are none. */
const readableItems = <Item>(type: IAnyType, items: readonly Item[] | null | undefined) => {
  const readable = fittingItems(type, items ?? [])
  return readable.length > 0 ? readable : null
}

/** Leaves out the details that can't be read: they must not keep the ticket from opening the door. */
export const toTicketSnapshot = ({ memberships, requestedInfoAnswers, ...ticket }: TicketSnapshot) => {
  const readable = {
    ...ticket,
    memberships: readableItems(TicketMembershipModel, memberships),
    requestedInfoAnswers: readableItems(RequestedInfoAnswerModel, requestedInfoAnswers),
  }
  return definedFields(fittingFields(TicketModel, readable)) as TicketSnapshot
}
