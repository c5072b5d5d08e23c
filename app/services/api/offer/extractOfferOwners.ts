/*
 * Gathers the owners of a list of offers, so that the offers themselves need only hold keys. The
 * owners are first sorted into two maps by kind, and the maps are then turned into lists.
 */
import type { PartialCompanyDtoV2 } from "../company/CompanyDto"
import { partialCompanyV2Mapper } from "../company/companyMapper"
import { extractOfficeLocations } from "../company/extractOfficeLocations"
import { type PartialDepartmentDto, partialDepartmentMapper } from "../department/partialDepartmentMapper"
import { listMapper } from "../listMapper"
import type { PartialOfferDto } from "./OfferDto"

/** The companies and departments that offers belong to, each once, with the companies' offices. */
export const extractOfferOwners = (offers: readonly Pick<PartialOfferDto, "owner">[]) => {
  // For offers of companies A, B and A, the map holds A and B in that order, with A's record taken
  // from the third offer, as a later one replaces an earlier.
  const companies = new Map<string, PartialCompanyDtoV2>()
  const departments = new Map<string, PartialDepartmentDto>()
  listMapper(({ owner }) => {
    if (owner.type === "company") companies.set(owner.company.companyKey, owner.company)
    else departments.set(owner.department.departmentKey, owner.department)
  }, offers)

  return {
    companies: listMapper(partialCompanyV2Mapper, [...companies.values()]),
    officeLocations: extractOfficeLocations([...companies.values()]),
    departments: listMapper(partialDepartmentMapper, [...departments.values()]),
  }
}
