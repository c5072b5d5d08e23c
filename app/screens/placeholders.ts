import { placeholderComponent, placeholderScreen } from "@/placeholder/placeholder"

// the private part of the student's own profile
export const SavedJobs = placeholderComponent("SavedJobs")

// posts, comments, reactions and user profiles

// offers
export const CompanyOffersScreen = placeholderScreen("CompanyOffersScreen")
export const DepartmentOffersScreen = placeholderScreen("DepartmentOffersScreen")
export const OfferLocationsScreen = placeholderScreen("OfferLocationsScreen")
export const OffersExplorerScreen = placeholderScreen("OffersExplorerScreen")

// notifications
export const PushNotificationsOnboarding = placeholderScreen("PushNotificationsOnboarding")
