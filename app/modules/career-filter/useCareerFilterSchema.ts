/*
 * Describes which filter forms are valid, with a plain function for the rules and a hook that
 * feeds it the perk keys from the store. A group of boxes with none ticked fails.
 */
import { useMemo } from "react"
import { array, number, object } from "yup"
import { checkboxGroupSchema } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { EMPLOYEE_COUNTS } from "@/services/api/career-filter/employeeCounts"
import { EMPLOYMENT_TYPES } from "@/services/api/career-filter/employmentTypes"
import { INDUSTRY_KEYS } from "@/services/api/career-filter/industryKeys"
import { WORK_MODELS } from "@/services/api/career-filter/workModels"

const corner = object({
  latitude: number().required().min(-90).max(90),
  longitude: number().required().min(-180).max(180),
})
/**
 * Null is a valid value but undefined isn't, so the field has to be there even when no area limits
 * the search.
 */
const areas = array().of(array().of(corner).required()).nullable().defined()

export const careerFilterSchema = (perkKeys: readonly string[]) =>
  object({
    areas,
    employmentTypes: checkboxGroupSchema(EMPLOYMENT_TYPES),
    workModels: checkboxGroupSchema(WORK_MODELS),
    employeeCounts: checkboxGroupSchema(EMPLOYEE_COUNTS),
    industries: checkboxGroupSchema(INDUSTRY_KEYS),
    // Nobody can tick one as long as the catalogue is missing.
    perkKeys: perkKeys.length > 0 ? checkboxGroupSchema(perkKeys) : object(),
  })

export const useCareerFilterSchema = () => {
  const { perkKeys } = useStores().perkStore
  // A new schema is built when the perk keys change, which brings in the rule for perks once their
  // catalogue has loaded.
  return useMemo(() => careerFilterSchema(perkKeys), [perkKeys])
}
