/*
 * Flattens an offer into one level of plain values for event records. The owner's part is spread
 * in last and may be passed in by the caller, which then replaces the key derived from the offer
 * itself.
 */
import type { RecordMetadata } from "@/utils/logger/event-record/EventRecordModel"

import type { OfferSnapshot } from "./OfferModel"

/**
 * One key comes out, not both: an owner that isn't a company is logged as a department.
 */
const ownerMetadataOf = ({ owner }: OfferSnapshot): RecordMetadata =>
  owner.type === "company"
    ? { company_key: String(owner.company) }
    : { department_key: String(owner.department) }

/** What event records tell of an offer, also of one that no store holds yet. */
export const getOfferLoggermeta = (
  offer: OfferSnapshot,
  ownerMetadata: RecordMetadata = ownerMetadataOf(offer),
): RecordMetadata => ({
  offer_category_key: String(offer.category),
  offer_consume_method: offer.details?.consumeMethod.type ?? "unknown",
  offer_end_date: offer.endDate === null ? null : Number(offer.endDate),
  offer_is_filtered: Boolean(offer.feedIndex),
  offer_key: offer.key,
  offer_owner_type: offer.owner.type,
  offer_start_date: Number(offer.startDate),
  offer_title: offer.title,
  ...ownerMetadata,
})
