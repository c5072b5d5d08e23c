/*
 * Sends a discount code to an endpoint that the caller chooses and maps the discounts that come
 * back.
 */
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { readBody } from "../readBody"
import type { CurrencyDto } from "../value/CurrencyDto"
import { type DiscountCodeDto, discountCodeMapper } from "./discountCodeMapper"

type DiscountCodeCheck = { code: string; endpointUrl: string; currency: CurrencyDto }

/** Asks which discounts a code unlocks. For an unknown code there are none. */
export const checkDiscountCode =
  ({ code, endpointUrl, currency }: DiscountCodeCheck) =>
  async (client: HttpClient) => {
    const response = await client.get<DiscountCodeDto[]>(endpointUrl, { code })
    // The DTO holds neither the typed code nor a currency, so both are bound to the mapper from
    // the caller's arguments.
    return readBody(`GET ${endpointUrl}`, response, (dtos) => ({
      discountCodes: listMapper(discountCodeMapper(code, currency), dtos),
    }))
  }
