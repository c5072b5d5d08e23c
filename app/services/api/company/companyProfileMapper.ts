/*
 * Maps company profiles in steps: partialCompanyProfileV2Mapper does the shared work,
 * partialCompanyProfileMapper feeds it the flat form, and companyProfileMapper adds the details of
 * a full profile.
 */
import { CompanyKey } from "@/theme/wellKnownKeys"
import { anyToReferenceMap } from "@/utils/anyToReferenceMap"

import { listMapper } from "../listMapper"
import { requiredText } from "../requiredText"
import { requiredImageMapper } from "../value/imageSourceMapper"
import type { CompanyProfileDto, PartialCompanyDto, PartialCompanyProfileDto } from "./CompanyDto"
import { perkDescriptionMapper } from "./perkDescriptionMapper"
import { sortEmploymentTypes } from "./sortEmploymentTypes"

/** Partners that hide an easter egg among their fun facts. */
const companiesWithEgg: string[] = [CompanyKey.Talvenor, CompanyKey.Velkaria, CompanyKey.Drovenna]

/**
 * The company's key comes separately, as a profile only has its own, and it decides about the
 * easter egg. An unknown employment type makes sortEmploymentTypes throw, which fails the whole
 * profile.
 */
export const partialCompanyProfileV2Mapper = (companyKey: string, dto: PartialCompanyProfileDto) => ({
  key: requiredText(dto.companyProfileKey, "companyProfileKey"),
  coverImage: requiredImageMapper(dto.coverImage),
  email: dto.contactEmail,
  employmentTypes: sortEmploymentTypes(dto.employmentTypes),
  locations: dto.officeLocations ? anyToReferenceMap(dto.officeLocations, "officeLocationKey") : null,
  oneliner: dto.oneliner,
  perks: listMapper(perkDescriptionMapper, dto.perks),
  websiteUrl: dto.websiteUrl,
  easterEggStatus: companiesWithEgg.includes(companyKey) ? ("hidden" as const) : ("inactive" as const),
})

/**
 * In the flat form the company's record holds the profile's fields too, so it serves as both.
 */
export const partialCompanyProfileMapper = (dto: PartialCompanyDto) =>
  partialCompanyProfileV2Mapper(dto.companyKey, dto)

export const companyProfileMapper = (companyKey: string, dto: CompanyProfileDto) => ({
  ...partialCompanyProfileV2Mapper(companyKey, dto),
  details: {
    about: dto.about,
    funFacts: dto.funFacts ?? null,
    subjectAreas: dto.subjectAreaKeys,
    videoUrl: dto.videoUrl ?? null,
  },
})
