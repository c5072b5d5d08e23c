import { imageDto } from "../value/imageDto.fixture"
import type { PartialJobDto } from "./JobDto"

/** For tests: a job as lists have it. */
export const jobDto = (jobKey: string, fields: Partial<PartialJobDto> = {}): PartialJobDto => ({
  jobKey,
  title: jobKey,
  company: { companyKey: "nordljus-energi", name: "Nordljus", logo: imageDto },
  coverImage: imageDto,
  employmentType: "fulltime",
  workModel: "onsite",
  startDate: 1000,
  isSaved: false,
  officeLocations: null,
  ...fields,
})
