/*
 * Turns the career filter's form state into a plain snapshot, with the ticks reduced by
 * `getTrueKeys` or, for industries and perks, by `booleanMapToReferenceMap`.
 */
import type { EmployeeCount } from "@/services/api/career-filter/employeeCounts"
import type { EmploymentType } from "@/services/api/career-filter/employmentTypes"
import type { IndustryKey } from "@/services/api/career-filter/industryKeys"
import type { WorkModel } from "@/services/api/career-filter/workModels"
import type { CoordinatesDto } from "@/services/api/value/coordinatesMapper"
import { booleanMapToReferenceMap } from "@/utils/booleanMapToReferenceMap"
import { getTrueKeys } from "@/utils/getTrueKeys"

/** The career filter as its form holds it: everything that can be ticked, and whether it is. */
export type CareerFilterForm = {
  /**
   * Null goes into the snapshot unchanged, so whoever reads that has to handle it too.
   */
  areas: CoordinatesDto[][] | null
  employeeCounts: Record<EmployeeCount, boolean>
  employmentTypes: Record<EmploymentType, boolean>
  industries: Record<IndustryKey, boolean>
  /**
   * Keys are plain strings here, so the compiler can't catch a wrong one. The snapshot calls this
   * `perks`.
   */
  perkKeys: Record<string, boolean>
  workModels: Record<WorkModel, boolean>
}

/**
 * `areas` is passed on by reference: changing the array later changes form and snapshot alike.
 */
export const filterFormToFormSnapshot = (form: CareerFilterForm) => ({
  areas: form.areas,
  employeeCounts: getTrueKeys(form.employeeCounts),
  employmentTypes: getTrueKeys(form.employmentTypes),
  industries: booleanMapToReferenceMap(form.industries),
  perks: booleanMapToReferenceMap(form.perkKeys),
  workModels: getTrueKeys(form.workModels),
})
