/*
 * Describes jobs as the server sends them: a short form for lists, and a full one that adds the
 * description, end date, qualifications and contact.
 */
import type { EmploymentType } from "../career-filter/employmentTypes"
import type { WorkModel } from "../career-filter/workModels"
import type { OfficeLocationDto } from "../company/officeLocationMapper"
import type { ImageDto } from "../value/imageSourceMapper"

/** A job as lists have it. Dates are milliseconds since 1970, or texts. */
export type PartialJobDto = {
  jobKey: string
  title: string
  company: { companyKey: string; name: string; logo: ImageDto }
  coverImage: ImageDto
  employmentType: EmploymentType
  workModel: WorkModel
  startDate: number | string
  isSaved: boolean
  /**
   * May be null or missing altogether, so a reader has to allow for both.
   */
  officeLocations?: OfficeLocationDto[] | null
}

export type JobDto = PartialJobDto & {
  description: string
  endDate: number | string
  originalJobUrl: string | null
  qualifications: string[] | null
  contactName: string | null
  contactEmail: string
  contactPhone: string | null
}
