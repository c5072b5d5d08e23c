import { extractOfficeLocations } from "../company/extractOfficeLocations"
import { listMapper } from "../listMapper"
import type { PartialJobDto } from "./JobDto"
import { partialJobMapper } from "./jobMapper"

/** The jobs of a list, and the offices that they refer to. */
export const jobListMapper = (dtos: PartialJobDto[]) => ({
  jobs: listMapper(partialJobMapper(), dtos),
  officeLocations: extractOfficeLocations(dtos),
})
