/*
 * Tells when an offer was last redeemed in a shop and when that may happen again. The stored
 * fields are the last redemption and the wait in minutes. `consumableAt` adds them up, and the
 * views in the later blocks choose their wording from it.
 */
import dayjs from "dayjs"
import { types } from "mobx-state-tree"

import { translate } from "@/i18n/I18nIndex"
import { Time } from "@/utils/Time"
import { formatDay } from "@/utils/formatDay"

/** Redeemed in a shop, perhaps with a wait in between. */
export const ConsumableOfferDetailsModel = types
  .model("ConsumableOfferDetails", {
    type: types.literal("consumable"),
    lastConsume: types.maybeNull(types.Date),
    consumeWaitMinutes: types.maybeNull(types.number),
  })
  .views((self) => ({
    /** When the student may redeem the offer again. The time may have passed. */
    get consumableAt(): Date | null {
      const { lastConsume, consumeWaitMinutes } = self
      // A wait of 0 counts as no wait, just like null.
      if (!lastConsume?.getTime() || !consumeWaitMinutes) return null
      // Redeemed at 11:00 with a wait of 120 minutes gives 13:00.
      return new Date(lastConsume.getTime() + consumeWaitMinutes * Time.MINUTE)
    },
    get lastConsumedAtLabel(): string | null {
      if (!self.lastConsume) return null
      const lastConsume = dayjs(self.lastConsume)
      const format = lastConsume.isSame(Date.now(), "year") ? "D MMM, HH:mm" : "D MMM YY, HH:mm"
      return translate("offers.last-redeemed-at", { date: lastConsume.format(format) })
    },
  }))
  .views((self) => ({
    get consumableWithinDay(): boolean {
      // A time that has passed also counts, since the difference is then negative.
      return !self.consumableAt || self.consumableAt.getTime() - Date.now() < Time.DAY
    },
  }))
  .views((self) => ({
    get consumableAtLabel(): string | null {
      if (!self.consumableAt) return null
      const isToday = dayjs(self.consumableAt).isSame(Date.now(), "day")
      const timeFormat = isToday ? "HH:mm" : "ddd D MMM, HH:mm"
      // A time 23 hours ahead is shown with its hour, one 25 hours ahead with the year instead.
      const format = self.consumableWithinDay ? timeFormat : "ddd D MMM, YYYY"
      return translate("offers.redeemable-at", { date: formatDay(self.consumableAt, format) })
    },
  }))
