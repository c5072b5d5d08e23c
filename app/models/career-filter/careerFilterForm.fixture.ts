/*
 * Builds filter forms from the key lists of the API. A given field replaces its default as a
 * whole, so a test that passes `workModels` has to name each model. Areas and perks start out
 * empty.
 */
import { EMPLOYEE_COUNTS } from "@/services/api/career-filter/employeeCounts"
import { EMPLOYMENT_TYPES } from "@/services/api/career-filter/employmentTypes"
import { INDUSTRY_KEYS } from "@/services/api/career-filter/industryKeys"
import { WORK_MODELS } from "@/services/api/career-filter/workModels"

import type { CareerFilterForm } from "./filterFormToFormSnapshot"

/**
 * `Object.fromEntries` widens the keys to strings, hence the cast.
 */
const ticked = <Key extends string>(keys: readonly Key[]) =>
  Object.fromEntries(keys.map((key) => [key, true])) as Record<Key, boolean>

/** For tests: a filter in which everything is ticked but for the given fields. */
export const careerFilterForm = (fields: Partial<CareerFilterForm> = {}): CareerFilterForm => ({
  areas: null,
  employeeCounts: ticked(EMPLOYEE_COUNTS),
  employmentTypes: ticked(EMPLOYMENT_TYPES),
  industries: ticked(INDUSTRY_KEYS),
  perkKeys: {},
  workModels: ticked(WORK_MODELS),
  ...fields,
})
