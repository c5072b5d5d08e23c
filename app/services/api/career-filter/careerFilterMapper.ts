/*
 * Maps the student's career filter for the app. Values from fixed lists are narrowed to those that
 * the app knows, while industries and perks become reference maps without such a check.
 */
import { stringsToReferenceMap } from "@/utils/stringsToReferenceMap"

import { requiredText } from "../requiredText"
import type { CareerFilterDto } from "./CareerFilterDto"
import { EMPLOYEE_COUNTS } from "./employeeCounts"
import { EMPLOYMENT_TYPES } from "./employmentTypes"
import { WORK_MODELS } from "./workModels"

export type UserCareerFilterDto = CareerFilterDto & { userCareerFilterKey: string }

/** Leaves out what this version of the app can't show. */
const known = <Value>(values: readonly Value[], received: readonly Value[]) =>
  received.filter((value) => values.includes(value))

/**
 * The narrowed lists keep the order in which they were received: work models "remote", "other",
 * "onsite" become "remote", "onsite". Missing areas become null.
 */
export const careerFilterMapper = (dto: UserCareerFilterDto) => ({
  key: requiredText(dto.userCareerFilterKey, "userCareerFilterKey"),
  areas: dto.areas ?? null,
  employeeCounts: known(EMPLOYEE_COUNTS, dto.employeeCounts),
  employmentTypes: known(EMPLOYMENT_TYPES, dto.employmentTypes),
  industries: stringsToReferenceMap(dto.industries),
  perks: stringsToReferenceMap(dto.perkKeys),
  workModels: known(WORK_MODELS, dto.workModels),
})
