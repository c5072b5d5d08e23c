import type { Instance } from "mobx-state-tree"

import { openReference } from "../helpers/openReference"
import type { RequestedInfo } from "../ticket/RequestedInfoModel"
import { type TicketType, TicketTypeModel } from "../ticket/TicketTypeModel"
import { cartEntryCategoryFactory, type EntryCategoryOffer } from "./cartEntryCategoryFactory"
import { type TicketEntry, TicketEntryModel } from "./TicketEntryModel"

/** One question of a ticket type, with the tickets that have to answer it. */
export type RequestedInfoListItem = {
  requestedInfo: RequestedInfo
  ticketEntries: readonly TicketEntry[]
  ticketType: TicketType
}

/** The tickets of one type in a cart. */
export const TicketEntryCategoryModel = cartEntryCategoryFactory("TicketEntryCategory", TicketEntryModel)
  .props({
    /** Missing once the activity no longer sells it. The server then refuses the purchase. */
    ticketType: openReference(TicketTypeModel),
    showTooltip: false,
  })
  .views((self) => ({
    get requestedInfoList(): RequestedInfoListItem[] {
      const { ticketType, entries } = self
      if (!ticketType) return []
      return (ticketType.requestedInfo ?? []).map((requestedInfo: RequestedInfo) => ({
        requestedInfo,
        ticketEntries: entries,
        ticketType,
      }))
    },
  }))
  .actions((self) => {
    const { followOffer } = self
    return {
      /** The release has come. */
      setSelling() {
        self.availability.status = "selling"
        self.ticketType?.setSelling()
      },
      followOffer(offer: EntryCategoryOffer) {
        followOffer(offer)
        self.entries.forEach((entry) => entry.followQuestions(self.ticketType?.requestedInfo ?? []))
      },
    }
  })

export interface TicketEntryCategory extends Instance<typeof TicketEntryCategoryModel> {}
