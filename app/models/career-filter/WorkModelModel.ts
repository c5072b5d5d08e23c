/*
 * Admits only the work models that the API lists.
 */
import { types } from "mobx-state-tree"

import { WORK_MODELS } from "@/services/api/career-filter/workModels"

export const WorkModelModel = types.enumeration("WorkModel", [...WORK_MODELS])
