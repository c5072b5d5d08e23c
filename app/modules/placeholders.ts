/*
 * Exports components that `placeholderComponent` makes from a name. The string repeats the name of
 * the export, so a rename has to change both.
 */
import { placeholderComponent } from "@/placeholder/placeholder"

// offers
export const DepartmentDetailOffersSection = placeholderComponent("DepartmentDetailOffersSection")
export const OfferDetail = placeholderComponent("OfferDetail")
export const OfferOwnerSection = placeholderComponent("OfferOwnerSection")
export const OffersSection = placeholderComponent("OffersSection")

// companies
export const CompanyOffersSection = placeholderComponent("CompanyOffersSection")
