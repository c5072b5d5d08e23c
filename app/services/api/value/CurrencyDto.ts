/*
 * Takes its members from CURRENCIES, so the type follows that list.
 */
import type { CURRENCIES } from "./currencies"

export type CurrencyDto = (typeof CURRENCIES)[number]
