/*
 * Admits only the employee counts that the API lists.
 */
import { types } from "mobx-state-tree"

import { EMPLOYEE_COUNTS } from "@/services/api/career-filter/employeeCounts"

export const EmployeeCountModel = types.enumeration("EmployeeCount", [...EMPLOYEE_COUNTS])
