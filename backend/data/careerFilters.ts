import type { CareerFilterDto } from "../../app/services/api/career-filter/CareerFilterDto"
import type { Company } from "./companies"

/** Nothing is left out. */
export const openCareerFilter: CareerFilterDto = {
  areas: null,
  employeeCounts: [],
  employmentTypes: [],
  industries: [],
  perkKeys: [],
  workModels: [],
}

const allows = <Value>(wanted: readonly Value[], values: readonly Value[]) =>
  wanted.length === 0 || values.some((value) => wanted.includes(value))

/** Areas and work models are for jobs alone. */
export const suitsFilter = (company: Company, filter: CareerFilterDto) => {
  const { industry, employeeCount, companyProfile } = company
  return (
    allows(filter.industries, [industry]) &&
    allows(filter.employeeCounts, [employeeCount]) &&
    allows(filter.employmentTypes, companyProfile?.employmentTypes ?? []) &&
    allows(
      filter.perkKeys,
      (companyProfile?.perks ?? []).map(({ perkKey }) => perkKey),
    )
  )
}
