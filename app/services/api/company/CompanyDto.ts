/*
 * Describes companies as the server sends them: the fields that the forms share, and a profile
 * that lies either beside them or under `companyProfile`. The mappers in companyMapper read both
 * forms, and isCompanyDtoV2 tells them apart at run time.
 */
import type { EmployeeCount } from "../career-filter/employeeCounts"
import type { EmploymentType } from "../career-filter/employmentTypes"
import type { IndustryKey } from "../career-filter/industryKeys"
import type { ContactDetailsDto } from "../value/contactDetailsMapper"
import type { ImageDto } from "../value/imageSourceMapper"
import type { OfficeLocationDto } from "./officeLocationMapper"
import type { PerkDescriptionDto } from "./perkDescriptionMapper"

export type BaseCompanyDto = {
  companyKey: string
  name: string
  logo: ImageDto
  industry: IndustryKey
  employeeCount: EmployeeCount
  isFollowing: boolean
  /**
   * Null or left out counts as promoted: baseCompanyMapper turns both into true.
   */
  isPromoted?: boolean | null
  isConnected: boolean
}

export type PartialCompanyProfileDto = {
  companyProfileKey: string
  coverImage: ImageDto
  contactEmail: string
  employmentTypes: EmploymentType[]
  officeLocations?: OfficeLocationDto[] | null
  oneliner: string
  perks: PerkDescriptionDto[]
  websiteUrl: string
}

export type CompanyProfileDto = PartialCompanyProfileDto & {
  contactPhone?: string | null
  about: string
  funFacts: string[] | null
  subjectAreaKeys: string[]
  videoUrl: string | null
}

/** A company with its profile's fields beside its own. */
export type PartialCompanyDto = BaseCompanyDto & PartialCompanyProfileDto

/** A company with its profile, if it has one, in a record of its own. */
export type PartialCompanyDtoV2 = BaseCompanyDto & { companyProfile?: PartialCompanyProfileDto | null }

/**
 * Email, phone and website are left out of the contact details, since companyV2Mapper takes them
 * from the profile.
 */
export type CompanyDtoV2 = BaseCompanyDto &
  Omit<ContactDetailsDto, "email" | "phone" | "websiteUrl"> & {
    companyProfile?: CompanyProfileDto | null
    tags?: string[] | null
  }
