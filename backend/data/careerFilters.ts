/*
 * Decides which companies and jobs get through the career filter that a student has set. Both
 * checks begin with what the employer is and offers, then add conditions of their own. The ticked
 * lists all go through one comparison with the open filter, which is built when the module loads;
 * areas are compared by position on the map instead.
 */
import type { CareerFilterDto } from "../../app/services/api/career-filter/CareerFilterDto"
import { EMPLOYEE_COUNTS } from "../../app/services/api/career-filter/employeeCounts"
import { EMPLOYMENT_TYPES } from "../../app/services/api/career-filter/employmentTypes"
import { INDUSTRY_KEYS } from "../../app/services/api/career-filter/industryKeys"
import { WORK_MODELS } from "../../app/services/api/career-filter/workModels"
import { categories } from "./categories"
import type { Company } from "./companies"
import type { Job } from "./jobs"

/** Everything is ticked, so nothing is left out. */
export const openCareerFilter: CareerFilterDto = {
  areas: null,
  employeeCounts: [...EMPLOYEE_COUNTS],
  employmentTypes: [...EMPLOYMENT_TYPES],
  industries: [...INDUSTRY_KEYS],
  perkKeys: categories("en").perkCategories.flatMap(({ perks }) => perks.map(({ perkKey }) => perkKey)),
  workModels: [...WORK_MODELS],
}

type ListName = Exclude<keyof CareerFilterDto, "areas">

/**
 * A list as long as the open one lets everything through, even an employer who has stated nothing.
 * A shorter one needs a value in common: with one perk unticked, a company without perks drops
 * out, and an empty list lets nobody through.
 */
const allows = (filter: CareerFilterDto, name: ListName, values: readonly string[]) => {
  const wanted: readonly string[] = filter[name]
  return wanted.length >= openCareerFilter[name].length || values.some((value) => wanted.includes(value))
}

const suitsEmployer = ({ industry, employeeCount, companyProfile }: Company, filter: CareerFilterDto) => {
  const perks = companyProfile?.perks ?? []
  return (
    allows(filter, "industries", [industry]) &&
    allows(filter, "employeeCounts", [employeeCount]) &&
    allows(
      filter,
      "perkKeys",
      perks.map(({ perkKey }) => perkKey),
    )
  )
}

/** Areas and work models are for jobs alone. */
export const suitsFilter = (company: Company, filter: CareerFilterDto) =>
  suitsEmployer(company, filter) &&
  allows(filter, "employmentTypes", company.companyProfile?.employmentTypes ?? [])

type Point = { latitude: number; longitude: number }

/** Counts the sides of the polygon that lie east of the point: an odd number surrounds it. */
const contains = (area: Point[], { latitude, longitude }: Point) =>
  area.filter((corner, index) => {
    const next = area[(index + 1) % area.length]!
    // A corner level with the point counts as below it. Level sides are thus skipped, and the
    // division that follows never has zero underneath.
    if (corner.latitude > latitude === next.latitude > latitude) return false
    // How far along the side the point's latitude is reached: 59 between corners at 58 and 62
    // gives 0.25.
    const share = (latitude - corner.latitude) / (next.latitude - corner.latitude)
    return longitude < corner.longitude + share * (next.longitude - corner.longitude)
  }).length %
    2 ===
  1

/**
 * Null and an empty list of areas both mean anywhere. With an area set, a job without offices
 * fails, even a remote one.
 */
export const jobSuitsFilter = (job: Job, company: Company, filter: CareerFilterDto) =>
  suitsEmployer(company, filter) &&
  allows(filter, "employmentTypes", [job.employmentType]) &&
  allows(filter, "workModels", [job.workModel]) &&
  (!filter.areas?.length ||
    filter.areas.some((area) => job.officeLocations?.some((office) => contains(area, office))))
