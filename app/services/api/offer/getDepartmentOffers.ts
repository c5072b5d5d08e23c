/*
 * Binds the shared owner request to the departments' path and label.
 */
import { getOwnerOffers } from "./getOwnerOffers"

export const getDepartmentOffers = getOwnerOffers("departments", "departmentKey")
