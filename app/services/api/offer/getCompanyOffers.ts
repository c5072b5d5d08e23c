/*
 * Binds the shared owner request to the companies' path and label.
 */
import { getOwnerOffers } from "./getOwnerOffers"

export const getCompanyOffers = getOwnerOffers("companies", "companyKey")
