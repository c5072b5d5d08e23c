/*
 * Admits only the employment types that the API lists.
 */
import { types } from "mobx-state-tree"

import { EMPLOYMENT_TYPES } from "@/services/api/career-filter/employmentTypes"

export const EmploymentTypeModel = types.enumeration("EmploymentType", [...EMPLOYMENT_TYPES])
