/*
 * Checks how `withRecords` merges an entity's own description with what a caller passes, by spying
 * on `logger.record` and comparing its arguments.
 */
import { types } from "mobx-state-tree"

import { logger } from "@/utils/logger/LoggerIndex"

import { withRecords } from "./withRecords"

const OfferModel = types.model("Offer", { key: types.identifier, isFull: true }).extend(
  withRecords((self) => ({
    target: "offr",
    entities: { offerKey: self.key },
    metadata: { offer_key: self.key, offer_is_full: self.isFull },
  })),
)

test("a record tells of its entity, and the caller has the last word", async () => {
  const record = jest.spyOn(logger, "record").mockResolvedValue()
  const offer = OfferModel.create({ key: "o1" })
  offer.recordImpression({ element: "crd", context: "home" })
  // The caller's target replaces "offr", while entities and metadata merge key by key: `offerKey`
  // stays beside `jobKey`, and `offer_is_full` turns from true to false.
  await offer.record(
    { action: "opn", target: "offr_url", entities: { jobKey: "j1" }, metadata: { offer_is_full: false } },
    true,
  )

  const entities = { offerKey: "o1" }
  const metadata = { offer_key: "o1", offer_is_full: true }
  expect(record.mock.calls).toEqual([
    [{ action: "view", element: "crd", context: "home", target: "offr", entities, metadata }, false],
    [
      {
        action: "opn",
        target: "offr_url",
        entities: { ...entities, jobKey: "j1" },
        metadata: { ...metadata, offer_is_full: false },
      },
      true,
    ],
  ])
  // `recordData` leaves the target out; `viewRecordData` is the whole description.
  expect(offer.viewRecordData).toEqual({ target: "offr", ...offer.recordData })
})
