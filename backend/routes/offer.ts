/*
 * Serves offers to students: a filtered feed, the lists of a company or department, saved offers,
 * and the use of an offer. The feed and the owner lists take active offers from state, sort them,
 * cut out a page and only then build records for the calling user. Using an offer goes through
 * usableOffer first; after it, offers with a link give a code, and the others are redeemed with a
 * waiting time between uses. Uses and codes are kept in state under offerUseKey.
 */
import type { FastifyInstance } from "fastify"

import { haversineDistance } from "../../app/models/company/distances"
import type { OfferFilterDto, OfferSortingDto } from "../../app/services/api/offer/getOffersByFilter"
import { OFFER_LOCATION_TYPES } from "../../app/services/api/offer/offerLocationTypes"
import { keysOf } from "../data/follows"
import type { Offer } from "../data/offers"
import { fullOffer, offerLocations, offerUseKey, partialOffer } from "../records/offerRecord"
import { ApiError, handledError, notFound } from "../server/ApiError"
import type { PageQuery } from "../server/paging"
import { page } from "../server/paging"
import { list, object, oneOf, orNull, text } from "../server/schemas"
import { missingMemberships } from "../shop/members"

type Key = { Params: { offerKey: string } }
type Keys = { Body: { offerKeys: string[] } }
type Feed = { Querystring: PageQuery & OfferSortingDto; Body: OfferFilterDto }

const MINUTE = 60 * 1000
const NEAR = 5

const coordinates = object({ latitude: { type: "number" }, longitude: { type: "number" } })
const keysSchema = { schema: { body: object({ offerKeys: list(text) }) } }
const feedSchema = {
  schema: {
    body: object({
      locationType: oneOf(...OFFER_LOCATION_TYPES),
      offerCategoryKeys: list(text),
      userLocation: orNull(coordinates),
    }),
    querystring: {
      type: "object",
      required: ["offset", "limit", "orderBy"],
      properties: {
        orderBy: oneOf("newlyAdded", "endingFirst", "closest", "companyName"),
        sortOrder: oneOf("desc"),
      },
    },
  },
}

export const offerRoutes = async (app: FastifyInstance) => {
  const { state } = app

  const offerByKey = (key: string) => {
    const offer = state.offers.find(({ offerKey }) => offerKey === key)
    if (!offer) throw notFound("Offer")
    return offer
  }
  // An offer without an end date stays active; otherwise it stops at the very millisecond of
  // endDate.
  const isActive = ({ endDate }: Offer) => endDate === null || Date.now() < endDate
  const newestFirst = (one: Offer, other: Offer) => other.startDate - one.startDate

  // The distance to the nearest of the offer's places. No user location, or no places at all,
  // gives Infinity, since Math.min of nothing is Infinity.
  const distanceTo = (offer: Offer, from: OfferFilterDto["userLocation"]) =>
    Math.min(
      ...offerLocations(state, offer).map((place) => (from ? haversineDistance(place, from) : Infinity)),
    )
  const ownerNameOf = (offer: Offer) => {
    const { owner } = partialOffer(state, "", offer)
    return owner.type === "company" ? owner.company.name : owner.department.name
  }

  // An empty offerCategoryKeys suits no offer. Past "online" and "all", the nearest place must be
  // within NEAR: 4.9 passes, 5.1 doesn't, and without a user location nothing does.
  const suits = (offer: Offer, { locationType, offerCategoryKeys, userLocation }: OfferFilterDto) => {
    if (!offerCategoryKeys.includes(offer.offerCategoryKey)) return false
    if (locationType === "online") return "link" in offer.use
    return locationType === "all" || distanceTo(offer, userLocation) <= NEAR
  }

  /** Refuses who may not use the offer: the app's own check is a courtesy. */
  const usableOffer = (key: string, userKey: string) => {
    const offer = offerByKey(key)
    const workspace = state.accounts
      .find((account) => account.userKey === userKey)
      ?.workspaces.find(({ type }) => type === "student")
    // Without an account, a student workspace or a date there is nothing to go by, which counts as
    // 0 below and so as expired. Checking the type again lets TypeScript narrow the workspace.
    const verifiedUntil = workspace?.type === "student" ? workspace.verifiedStudentUntil : null
    if (offer.requiresStudentVerification && (verifiedUntil ?? 0) < Date.now()) {
      throw new ApiError(403, "Only verified students can use this offer")
    }
    if (missingMemberships(state, userKey, offer.required).length > 0) {
      throw new ApiError(403, "A required membership is missing")
    }
    // Comes last, so somebody without the right to the offer gets 403 even when it has ended.
    if (!isActive(offer)) throw handledError(0, "The offer is not active")
    return offer
  }

  app.post<Feed>("/v5/offers/by-filter", feedSchema, async ({ query, body, uid }) => {
    const orders: Record<OfferSortingDto["orderBy"], (one: Offer, other: Offer) => number> = {
      newlyAdded: newestFirst,
      // Two offers without an end date give Infinity - Infinity, which is NaN; || 0 makes that a
      // tie, and the stable sort keeps their stored order. A dated offer comes before an undated
      // one.
      endingFirst: (one, other) => (one.endDate ?? Infinity) - (other.endDate ?? Infinity) || 0,
      // The same NaN case: when userLocation is null every distance is Infinity and all offers
      // tie.
      closest: (one, other) => distanceTo(one, body.userLocation) - distanceTo(other, body.userLocation) || 0,
      // Swedish collation puts å, ä and ö after z.
      companyName: (one, other) => ownerNameOf(one).localeCompare(ownerNameOf(other), "sv"),
    }
    const offers = state.offers
      .filter((offer) => isActive(offer) && suits(offer, body))
      .toSorted(orders[query.orderBy])
    // toSorted has made a new array, so reversing in place leaves state.offers alone. It must come
    // before paging, or just the one page would be turned round.
    if (query.sortOrder === "desc") offers.reverse()
    return page(offers, query).map((offer) => partialOffer(state, uid, offer))
  })

  const offersBy = (isOwner: (by: Offer["by"]) => boolean, query: PageQuery, userKey: string) => {
    const offers = state.offers.filter((offer) => isActive(offer) && isOwner(offer.by)).toSorted(newestFirst)
    return page(offers, query).map((offer) => partialOffer(state, userKey, offer))
  }
  app.post<{ Params: { companyKey: string }; Querystring: PageQuery }>(
    "/v5/companies/:companyKey/offers",
    async ({ params, query, uid }) =>
      offersBy((by) => "company" in by && by.company === params.companyKey, query, uid),
  )
  app.post<{ Params: { departmentKey: string }; Querystring: PageQuery }>(
    "/v5/departments/:departmentKey/offers",
    async ({ params, query, uid }) =>
      offersBy((by) => "department" in by && by.department === params.departmentKey, query, uid),
  )

  app.get("/v5/offers/saved", async ({ uid }) =>
    state.offers
      .filter(({ offerKey }) => keysOf(state.savedOffers, uid).has(offerKey))
      .map((offer) => partialOffer(state, uid, offer)),
  )
  app.put<Keys>("/v5/offers/save", keysSchema, async ({ body, uid }) => {
    // All keys are looked up before the first is added, so one unknown key refuses the request
    // with nothing saved.
    body.offerKeys.map(offerByKey).forEach(({ offerKey }) => keysOf(state.savedOffers, uid).add(offerKey))
    return {}
  })
  app.put<Keys>("/v5/offers/unsave", keysSchema, async ({ body, uid }) => {
    body.offerKeys.forEach((offerKey) => keysOf(state.savedOffers, uid).delete(offerKey))
    return {}
  })

  app.get<Key>("/v5/offers/:offerKey", async ({ params, uid }) =>
    fullOffer(state, uid, offerByKey(params.offerKey)),
  )

  app.post<Key>("/v5/offers/:offerKey/consume", async ({ params, uid }) => {
    const offer = usableOffer(params.offerKey, uid)
    if ("link" in offer.use) throw new ApiError(400, "The offer is used online")

    const key = offerUseKey(uid, offer)
    const lastUse = state.offerUses.get(key)
    const wait = (offer.use.waitMinutes ?? 0) * MINUTE
    // With waitMinutes 30, a use at 12:00 blocks the next until 12:30. A missing waitMinutes gives
    // 0, so there is no wait. A refused try leaves the old time in place.
    if (lastUse && Date.now() < lastUse + wait) throw handledError(1, "The offer can't be redeemed yet")
    state.offerUses.set(key, Date.now())
    return {}
  })

  app.get<Key>("/v5/offers/:offerKey/code", async ({ params, uid }) => {
    const offer = usableOffer(params.offerKey, uid)
    if (!("link" in offer.use) || !offer.use.code) throw new ApiError(400, "The offer has no code")

    const key = offerUseKey(uid, offer)
    // The same key gets its first code again. A new one is numbered by how many codes are stored
    // over all offers: 1000, then 1037, then 1074.
    const code = state.offerCodes.get(key) ?? `${offer.use.code}-${1000 + state.offerCodes.size * 37}`
    if (offer.use.codesAreGone) throw handledError(0, "All codes have been given out")
    state.offerCodes.set(key, code)
    return { code }
  })
}
