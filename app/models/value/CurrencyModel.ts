import { types } from "mobx-state-tree"

import { CURRENCIES } from "@/services/api/value/currencies"

/** Amounts of money are whole numbers of a currency's hundredths. Without a currency, a thing is free. */
export const CurrencyModel = types.enumeration("Currency", [...CURRENCIES])

export type Currency = typeof CurrencyModel.Type
