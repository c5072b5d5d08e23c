/*
 * Describes offers as the server sends them, in a short form for lists and a full one for an
 * offer's page. The full form adds contact details, conditions and the way in which the offer is
 * used.
 */
import type { PartialCompanyDtoV2 } from "../company/CompanyDto"
import type { LocationDto } from "../company/officeLocationMapper"
import type { PartialDepartmentDto } from "../department/partialDepartmentMapper"
import type { PartialMembershipTypeDto } from "../membership/partialMembershipTypeMapper"
import type { ImageDto } from "../value/imageSourceMapper"

/**
 * Check `type` before reading the owner: only the record that it names is there.
 */
export type OfferOwnerDto =
  { type: "company"; company: PartialCompanyDtoV2 } | { type: "department"; department: PartialDepartmentDto }

/** An offer as lists have it. Dates are milliseconds since 1970. */
export type PartialOfferDto = {
  offerKey: string
  title: string
  description: string | null
  coverImage: ImageDto
  startDate: number
  endDate: number | null
  isSaved: boolean
  locations: LocationDto[]
  offerCategory: { offerCategoryKey: string }
  owner: OfferOwnerDto
}

type ConsumeMethodDto =
  | { type: "consumable"; lastConsume: number | null; consumeWaitMinutes: number | null }
  | { type: "online"; link: string; hasCode: boolean }

/**
 * Joined with a union, so `link` and `hasCode` can be read only once `type` is known to be
 * "online", and the two consume fields only for "consumable".
 */
export type OfferDto = PartialOfferDto &
  ConsumeMethodDto & {
    contactName: string
    contactEmail: string
    isDisabled: boolean
    requiresStudentVerification: boolean
    requiredMemberships: {
      combinationType: "all" | "any"
      membershipTypes: PartialMembershipTypeDto[]
    } | null
  }
