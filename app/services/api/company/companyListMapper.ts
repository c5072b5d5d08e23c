import { listMapper } from "../listMapper"
import type { PartialCompanyDto } from "./CompanyDto"
import { partialCompanyMapper } from "./companyMapper"
import { extractOfficeLocations } from "./extractOfficeLocations"

/** The companies of a list, and the offices that they refer to. */
export const companyListMapper = (dtos: PartialCompanyDto[]) => ({
  companies: listMapper(partialCompanyMapper(), dtos),
  officeLocations: extractOfficeLocations(dtos),
})
