/*
 * Describes one step of an application's history: the status, when it was set, and what the
 * reviewer had to say. The note and the reason for needing more information are null where there
 * is none.
 */
import dayjs from "dayjs"
import { type Instance, types } from "mobx-state-tree"

import { MembershipApplicationStatusModel } from "./MembershipApplicationStatusModel"
import { NeedsMoreInfoReasonModel } from "./NeedsMoreInfoReasonModel"

/** One entry of an application's history. */
export const MembershipApplicationStatusUpdateModel = types
  .model("MembershipApplicationStatusUpdate", {
    status: MembershipApplicationStatusModel,
    timestamp: types.Date,
    /** The reviewer's message. */
    note: types.maybeNull(types.string),
    needsMoreInfoReason: types.maybeNull(NeedsMoreInfoReasonModel),
  })
  .views((self) => ({
    // In the device's time zone, for example "5 Mar 2025 14:07".
    get timestampLabel(): string {
      return dayjs(self.timestamp).format("D MMM YYYY HH:mm")
    },
  }))

export interface MembershipApplicationStatusUpdate extends Instance<
  typeof MembershipApplicationStatusUpdateModel
> {}
