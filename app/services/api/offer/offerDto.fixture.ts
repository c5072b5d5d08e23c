/*
 * Builds offers for tests, from a short list form up to the two full forms, online and consumable.
 * Each builder takes a key, which also serves as the title, and fields that replace the defaults.
 */
import { baseCompanyDto } from "../company/companyDto.fixture"
import { imageDto } from "../value/imageDto.fixture"
import type { OfferDto, PartialOfferDto } from "./OfferDto"

/**
 * Without `as const` the type would widen to a string and no longer fit the owner union.
 */
export const ownerDto = { type: "company" as const, company: baseCompanyDto("shop") }

/** For tests: an offer as lists have it. */
export const partialOfferDto = (
  offerKey: string,
  fields: Partial<PartialOfferDto> = {},
): PartialOfferDto => ({
  offerKey,
  title: offerKey,
  description: null,
  coverImage: imageDto,
  startDate: 1,
  endDate: null,
  isSaved: false,
  locations: [],
  offerCategory: { offerCategoryKey: "food" },
  owner: ownerDto,
  ...fields,
})

const details = {
  contactName: "Kim",
  contactEmail: "kim@shop.test",
  isDisabled: false,
  requiredMemberships: null,
  requiresStudentVerification: false,
}

/** For tests: an offer that is used on a website, with all that its page shows. */
export const onlineOfferDto = (offerKey: string, fields: Partial<PartialOfferDto> = {}): OfferDto => ({
  ...partialOfferDto(offerKey, fields),
  ...details,
  type: "online",
  link: "https://shop.test",
  hasCode: false,
})

/**
 * The fields are spread last, so that they can also replace `requiresStudentVerification`, which
 * comes from `details`.
 */
export const consumableOfferDto = (
  offerKey: string,
  fields: Partial<PartialOfferDto & { requiresStudentVerification: boolean }> = {},
): OfferDto => ({
  ...partialOfferDto(offerKey),
  ...details,
  type: "consumable",
  lastConsume: null,
  consumeWaitMinutes: 60,
  ...fields,
})
