/*
 * Looks up the discount codes that a buyer types and keeps what the server finds, by key, for one
 * checkout. checkDiscountCode reads the endpoint, the currency and resetCount before it asks, and
 * puts the found discounts in the map. The volatile status and error tell how the check went, and
 * checkDiscountCodeErrorTx turns them into a translation key. A reset raises resetCount, by which
 * a check that is still out notices that its answer comes too late.
 */
import { type Instance, types } from "mobx-state-tree"

import type { TxKeyPath } from "@/i18n/I18nIndex"
import type { ApiError } from "@/services/api/ApiIndex"
import { checkDiscountCode } from "@/services/api/cart/checkDiscountCode"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { checkType } from "../helpers/checkType"
import { resetStatus } from "../helpers/resetStatus"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { CurrencyModel } from "../value/CurrencyModel"
import { type DiscountCode, DiscountCodeModel, type DiscountCodeSnapshot } from "./DiscountCodeModel"

export type DiscountCodeForm = { discountCode: string }

const INVALID_CODE = "invalid-code"

/** The discount codes that were found in one checkout. */
export const DiscountCodeStoreModel = types
  .model("DiscountCodeStore", {
    currency: CurrencyModel,
    discountCodes: types.map(DiscountCodeModel),
    endpointUrl: types.string,
  })
  .volatile(status<"checkDiscountCode", ApiError>("checkDiscountCode"))
  .volatile(() => ({ resetCount: 0 }))
  .extend(withEnvironment)
  .views((self) => ({
    get discountCodeList(): DiscountCode[] {
      return [...self.discountCodes.values()]
    },
    get checkDiscountCodeErrorTx(): TxKeyPath | undefined {
      // Asked before the status, because an answer without discounts sets this error after a
      // request that went well.
      if (self.checkDiscountCodeError?.code === INVALID_CODE) {
        return "ticket-cart.discount-code-form.invalid-code"
      }
      // A lost connection leaves no error to tell of.
      return self.checkDiscountCodeStatus === "error" ? "error.generic" : undefined
    },
  }))
  .actions((self) => ({
    setDiscountCodes(discountCodes: DiscountCodeSnapshot[]) {
      for (const discountCode of discountCodes) {
        checkType(DiscountCodeModel, discountCode)
        // put files a snapshot under its own identifier, so a code that is found twice replaces
        // its entry.
        self.discountCodes.put(discountCode)
      }
    },
    removeDiscountCode(key: string) {
      self.discountCodes.delete(key)
    },
    resetCheckDiscountCodeError() {
      resetStatus(self, "checkDiscountCode")
    },
    /** Forgets all codes and what went wrong with them, a check that is still out included. */
    resetDiscountCodes() {
      self.discountCodes.clear()
      resetStatus(self, "checkDiscountCode")
      self.resetCount++
    },
  }))
  .actions((self) => ({
    checkDiscountCode: asyncAction(self, function* ({ discountCode }: DiscountCodeForm): Flow {
      if (self.checkDiscountCodeStatus === "pending") return

      // Read before the wait. If resetCount is 0 here and 1 when the answer comes, the codes were
      // reset in between.
      const { endpointUrl, currency, resetCount } = self
      const request = checkDiscountCode({ code: discountCode, endpointUrl, currency })
      let isInvalid = false
      yield* runRequest(self, "checkDiscountCode", request, ({ discountCodes }) => {
        // Otherwise a late answer would refill the map that the reset has cleared.
        if (self.resetCount !== resetCount) return
        self.setDiscountCodes(discountCodes)
        isInvalid = discountCodes.length === 0
      })
      // The request may have left a status or an error after the reset, so both are cleared once
      // more.
      if (self.resetCount !== resetCount) self.resetCheckDiscountCodeError()
      else if (isInvalid) self.checkDiscountCodeError = { code: INVALID_CODE, metadata: null }
    }),
  }))

export interface DiscountCodeStore extends Instance<typeof DiscountCodeStoreModel> {}
