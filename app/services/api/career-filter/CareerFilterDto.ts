/*
 * Describes the career filter as the server sends it, with value types taken from the lists of
 * known values.
 */
import type { CoordinatesDto } from "../value/coordinatesMapper"
import type { EmployeeCount } from "./employeeCounts"
import type { EmploymentType } from "./employmentTypes"
import type { IndustryKey } from "./industryKeys"
import type { WorkModel } from "./workModels"

/** Which companies and jobs the student wants to see. */
export type CareerFilterDto = {
  /**
   * A list of areas, each a list of coordinates. careerFilterMapper keeps null apart from an empty
   * list.
   */
  areas: CoordinatesDto[][] | null
  employeeCounts: EmployeeCount[]
  employmentTypes: EmploymentType[]
  industries: IndustryKey[]
  perkKeys: string[]
  workModels: WorkModel[]
}
