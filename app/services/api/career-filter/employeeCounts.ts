/** Sizes of companies, from small to large. */
export const EMPLOYEE_COUNTS = [
  "0-1",
  "2-10",
  "11-50",
  "51-200",
  "201-500",
  "501-1000",
  "1001-5000",
  "5001-10000",
  "10001+",
] as const

export type EmployeeCount = (typeof EMPLOYEE_COUNTS)[number]
