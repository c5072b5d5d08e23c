/*
 * Fetches one offer and returns it next to the records that it refers to. The offer names its
 * owner by key, so the companies, departments and locations have to be stored along with it.
 */
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { partialMembershipTypeMapper } from "../membership/partialMembershipTypeMapper"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import type { OfferDto } from "./OfferDto"
import { offerReferencesMapper } from "./offerListMapper"
import { offerMapper } from "./offerMapper"

/** Fetches an offer with everything that its page shows. */
export const getOffer = (offerKey: string) => async (client: HttpClient) => {
  const response = await client.get<OfferDto>(`/v5/offers/${pathSegment(offerKey)}`)
  // An offer that requires no memberships gives an empty list of types.
  return readBody("GET v5/offers/:offerKey", response, (dto) => ({
    offer: offerMapper(dto),
    membershipTypes: listMapper(
      partialMembershipTypeMapper(),
      dto.requiredMemberships?.membershipTypes ?? [],
    ),
    ...offerReferencesMapper([dto]),
  }))
}
