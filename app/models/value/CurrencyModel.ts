import { types } from "mobx-state-tree"

/** Amounts of money are whole numbers of a currency's hundredths. Without a currency, a thing is free. */
export const CurrencyModel = types.enumeration("Currency", ["DKK", "EUR", "GBP", "NOK", "SEK", "USD"])

export type Currency = typeof CurrencyModel.Type
