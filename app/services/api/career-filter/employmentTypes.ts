/**
 * One list gives both the type and the values that careerFilterMapper lets through.
 */
export const EMPLOYMENT_TYPES = [
  "fulltime",
  "parttime",
  "summer_job",
  "thesis",
  "internship",
  "apprenticeship",
] as const

export type EmploymentType = (typeof EMPLOYMENT_TYPES)[number]
