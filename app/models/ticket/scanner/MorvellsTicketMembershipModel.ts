import dayjs from "dayjs"
import { type Instance, types } from "mobx-state-tree"

import { translate } from "@/i18n/I18nIndex"

const formatDate = (date: Date) => dayjs(date).format("D MMM, YY")

/** A membership that a scanned ticket requires, with the period in which its holder has it. */
export const MorvellsTicketMembershipModel = types
  .model("MorvellsTicketMembership", {
    expiredAt: types.maybeNull(types.Date),
    membershipTypeName: types.string,
    validFrom: types.maybeNull(types.Date),
  })
  .views((self) => ({
    get isActive(): boolean {
      const now = Date.now()
      const { validFrom, expiredAt } = self
      return validFrom !== null && validFrom.getTime() <= now && (!expiredAt || expiredAt.getTime() >= now)
    },
  }))
  .views((self) => ({
    /** Why the holder can't be counted as a member, or nothing. */
    get statusLabel(): string {
      const { expiredAt, isActive, validFrom } = self
      if (isActive) return ""

      const texts = "ticket-scanner.ticket-details.required-membership"
      const lines = [
        expiredAt && translate(`${texts}.expired-at`, { date: formatDate(expiredAt) }),
        validFrom && translate(`${texts}.next-activation-at`, { date: formatDate(validFrom) }),
      ].filter(Boolean)
      return lines.join("\n") || translate(`${texts}.no-membership-added`)
    },
  }))

export interface MorvellsTicketMembership extends Instance<typeof MorvellsTicketMembershipModel> {}
