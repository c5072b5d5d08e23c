/*
 * Maps offers for lists and for an offer's page, where the full form builds on the partial one.
 * Owners and locations are reduced to references, as their records travel separately. With a start
 * of 21, the offer at position 3 gets `feedIndex` 24; with a start of 0 it stays 0 at whatever
 * position.
 */
import { anyToReferenceMap } from "@/utils/anyToReferenceMap"

import { requiredText } from "../requiredText"
import { requiredMembershipsMapper } from "../ticket/requiredMembershipsMapper"
import { contactMapper } from "../value/contactMapper"
import { requiredImageMapper } from "../value/imageSourceMapper"
import type { OfferDto, OfferOwnerDto, PartialOfferDto } from "./OfferDto"

/**
 * Keeps only the key, and throws if it is missing, since the owner's record could not be found
 * without it.
 */
const ownerMapper = (owner: OfferOwnerDto) =>
  owner.type === "company"
    ? { type: "company" as const, company: requiredText(owner.company.companyKey, "company.companyKey") }
    : {
        type: "department" as const,
        department: requiredText(owner.department.departmentKey, "department.departmentKey"),
      }

/** `start` is the place of the list's first offer in the offer feed, from 1. Other lists have none. */
export const partialOfferMapper =
  (start = 0) =>
  (dto: PartialOfferDto, position = 0) => ({
    key: requiredText(dto.offerKey, "offerKey"),
    category: dto.offerCategory.offerCategoryKey,
    coverImage: requiredImageMapper(dto.coverImage),
    description: dto.description ?? null,
    endDate: dto.endDate ?? null,
    isSaved: dto.isSaved,
    locations: anyToReferenceMap(dto.locations ?? [], "locationKey"),
    owner: ownerMapper(dto.owner),
    startDate: dto.startDate,
    title: requiredText(dto.title, "title"),
    feedIndex: start && start + position,
    showVerifyStudentDialog: false,
    showMissingMembershipDialog: false,
  })

/**
 * Whatever isn't "consumable" is treated as online. For a consumable offer, missing values become
 * null.
 */
const consumeMethodMapper = (dto: OfferDto) =>
  dto.type === "consumable"
    ? {
        type: dto.type,
        lastConsume: dto.lastConsume ?? null,
        consumeWaitMinutes: dto.consumeWaitMinutes ?? null,
      }
    : { type: "online" as const, rawlink: dto.link, hasCode: dto.hasCode }

/**
 * The partial mapper is called without a start or a position, so an offer from its own page has a
 * `feedIndex` of 0.
 */
export const offerMapper = (dto: OfferDto) => ({
  ...partialOfferMapper()(dto),
  details: {
    contactDetails: contactMapper({ name: dto.contactName, email: dto.contactEmail }, "offr"),
    consumeMethod: consumeMethodMapper(dto),
    isDisabled: dto.isDisabled,
    requiredMemberships: dto.requiredMemberships ? requiredMembershipsMapper(dto.requiredMemberships) : null,
    requiresStudentVerification: dto.requiresStudentVerification,
  },
})
