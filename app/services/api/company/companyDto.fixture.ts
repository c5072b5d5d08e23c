import { imageDto } from "../value/imageDto.fixture"
import type { BaseCompanyDto, PartialCompanyDto, PartialCompanyProfileDto } from "./CompanyDto"

/** For tests: an office that lies so many degrees north of the equator. */
export const officeDto = (officeLocationKey: string, latitude = 0) => ({
  officeLocationKey,
  address: `${officeLocationKey} street`,
  latitude,
  longitude: 0,
  label: null,
})

export const companyProfileDto = (
  companyKey: string,
  fields: Partial<PartialCompanyProfileDto> = {},
): PartialCompanyProfileDto => ({
  companyProfileKey: `${companyKey}-profile`,
  coverImage: imageDto,
  contactEmail: "jobs@company.test",
  employmentTypes: ["fulltime"],
  officeLocations: [],
  oneliner: "We do things",
  perks: [],
  websiteUrl: "https://company.test",
  ...fields,
})

/** For tests: what every record of a company has. */
export const baseCompanyDto = (companyKey: string): BaseCompanyDto => ({
  companyKey,
  name: companyKey,
  logo: imageDto,
  industry: "banking",
  employeeCount: "11-50",
  isFollowing: false,
  isPromoted: false,
  isConnected: false,
})

/** For tests: a company as lists have it. */
export const companyDto = (
  companyKey: string,
  fields: Partial<PartialCompanyDto> = {},
): PartialCompanyDto => ({
  ...baseCompanyDto(companyKey),
  ...companyProfileDto(companyKey),
  ...fields,
})
