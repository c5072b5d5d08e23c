import type { OfferDto } from "@/services/api/offer/OfferDto"

import { fakeEnvironment } from "../helpers/fakeEnvironment"
import { initialState } from "../root-store/initialState"
import type { RootStore } from "../root-store/RootStore"
import { RootStoreModel } from "../root-store/RootStoreModel"

type Responders = Parameters<typeof fakeEnvironment>[0]

/** For tests: stores that hold an offer with its details. The rest of the server is as `fakeEnvironment` has it. */
export const createOffer = async (dto: OfferDto, responders: Responders = {}) => {
  const fake = fakeEnvironment({ [`get /v5/offers/${dto.offerKey}`]: () => ({ data: dto }), ...responders })
  const rootStore: RootStore = RootStoreModel.create(initialState, fake.environment)
  await rootStore.offerStore.getOffer(dto.offerKey)
  const { requests, responders: replies } = fake
  return { rootStore, offer: rootStore.offerStore.offerByKey(dto.offerKey)!, requests, responders: replies }
}
