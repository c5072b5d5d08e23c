/*
 * Turns the server's company records into the app's companies. The exported mappers start from
 * baseCompanyMapper and add a profile: partialCompanyMapper reads it from the record itself, the
 * other two from `companyProfile`, with null where there is none.
 */
import { requiredText } from "../requiredText"
import { contactDetailsMapper } from "../value/contactDetailsMapper"
import { requiredImageMapper } from "../value/imageSourceMapper"
import type { BaseCompanyDto, CompanyDtoV2, PartialCompanyDto, PartialCompanyDtoV2 } from "./CompanyDto"
import {
  companyProfileMapper,
  partialCompanyProfileMapper,
  partialCompanyProfileV2Mapper,
} from "./companyProfileMapper"

/**
 * A `feedIndex` of 0 means no place in the feed. partialCompanyMapper sets it after the spread, so
 * that its value wins: start 11 and position 2 give 13.
 */
const baseCompanyMapper = (dto: BaseCompanyDto) => ({
  key: requiredText(dto.companyKey, "companyKey"),
  employeeCount: dto.employeeCount,
  following: dto.isFollowing,
  industry: dto.industry,
  isPromoted: dto.isPromoted ?? true,
  isConnected: dto.isConnected,
  logo: requiredImageMapper(dto.logo),
  name: requiredText(dto.name, "name"),
  feedIndex: 0,
})

/** `start` is the place of the list's first company in the career feed, from 1. Other lists have none. */
export const partialCompanyMapper =
  (start = 0) =>
  (dto: PartialCompanyDto, position: number) => ({
    ...baseCompanyMapper(dto),
    profile: partialCompanyProfileMapper(dto),
    feedIndex: start && start + position,
  })

export const partialCompanyV2Mapper = (dto: PartialCompanyDtoV2) => ({
  ...baseCompanyMapper(dto),
  profile: dto.companyProfile ? partialCompanyProfileV2Mapper(dto.companyKey, dto.companyProfile) : null,
})

export const companyV2Mapper = (dto: CompanyDtoV2) => {
  const { companyKey, companyProfile, tags } = dto
  // The profile's values come after the spread, so that they win over fields of the same name.
  // Without a profile all three are undefined.
  const contact = {
    ...dto,
    email: companyProfile?.contactEmail,
    phone: companyProfile?.contactPhone,
    websiteUrl: companyProfile?.websiteUrl,
  }
  return {
    ...baseCompanyMapper(dto),
    profile: companyProfile ? companyProfileMapper(companyKey, companyProfile) : null,
    details: { contactDetails: contactDetailsMapper(contact, "comp"), tags: tags ?? null },
  }
}
