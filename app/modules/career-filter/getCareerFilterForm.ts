/*
 * Turns a stored filter, which holds just what is chosen, into form values with a boolean for each
 * known key. The areas are taken as a snapshot, so the form gets plain data instead of live model
 * nodes, and null stands for no limit on the place.
 */
import { getSnapshot } from "mobx-state-tree"
import type { CareerFilter } from "@/models/career-filter/CareerFilterModel"
import type { CareerFilterForm } from "@/models/career-filter/filterFormToFormSnapshot"
import type { Perk } from "@/models/career-filter/PerkModel"
import { EMPLOYEE_COUNTS } from "@/services/api/career-filter/employeeCounts"
import { EMPLOYMENT_TYPES } from "@/services/api/career-filter/employmentTypes"
import { INDUSTRY_KEYS } from "@/services/api/career-filter/industryKeys"
import { WORK_MODELS } from "@/services/api/career-filter/workModels"

/**
 * Gives each key an entry, so an unticked box is an explicit false and not a gap. With the keys
 * onsite, hybrid and remote and a filter that has just remote, the result is onsite false, hybrid
 * false, remote true.
 */
const tick = <Key extends string>(keys: readonly Key[], isTicked: (key: Key) => boolean) =>
  Object.fromEntries(keys.map((key) => [key, isTicked(key)])) as Record<Key, boolean>

/** What the form holds of a filter; without one, all boxes are ticked. */
export const getCareerFilterForm = (perkList: readonly Perk[], filter?: CareerFilter): CareerFilterForm => ({
  areas: filter?.areas ? (getSnapshot(filter.areas) as CareerFilterForm["areas"]) : null,
  employmentTypes: tick(EMPLOYMENT_TYPES, (type) => filter?.employmentTypes.includes(type) ?? true),
  workModels: tick(WORK_MODELS, (model) => filter?.workModels.includes(model) ?? true),
  employeeCounts: tick(EMPLOYEE_COUNTS, (count) => filter?.employeeCounts.includes(count) ?? true),
  industries: tick(INDUSTRY_KEYS, (key) => filter?.industries.has(key) ?? true),
  perkKeys: tick(
    perkList.map(({ key }) => key),
    (key) => filter?.perks.has(key) ?? true,
  ),
})
