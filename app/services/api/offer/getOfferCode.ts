import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import { requiredText } from "../requiredText"

/** Fetches a discount code, which is then the student's own. */
export const getOfferCode = (offerKey: string) => async (client: HttpClient) => {
  const response = await client.get<{ code: string }>(`v5/offers/${pathSegment(offerKey)}/code`)
  return readBody("GET v5/offers/:offerKey/code", response, ({ code }) => ({
    code: requiredText(code, "code"),
  }))
}
