import { placeholderComponent, placeholderScreen } from "@/placeholder/placeholder"

// the private part of the student's own profile
export const SavedJobs = placeholderComponent("SavedJobs")
export const SavedOffers = placeholderComponent("SavedOffers")

// posts, comments, reactions and user profiles

// offers
export const CompanyOffersScreen = placeholderScreen("CompanyOffersScreen")
export const DepartmentOffersScreen = placeholderScreen("DepartmentOffersScreen")
export const OfferDetailScreen = placeholderScreen("OfferDetailScreen")
export const OfferLocationsScreen = placeholderScreen("OfferLocationsScreen")
export const OfferSelectScreen = placeholderScreen("OfferSelectScreen")
export const OffersExplorerScreen = placeholderScreen("OffersExplorerScreen")

// jobs, career filter, career explorer and onboarding
export const AreaSelectScreen = placeholderScreen("AreaSelectScreen")
export const CareerExplorerScreen = placeholderScreen("CareerExplorerScreen")
export const CareerFilterScreen = placeholderScreen("CareerFilterScreen")
export const CareerOnboarding = placeholderScreen("CareerOnboarding")
export const CareerSettingsScreen = placeholderScreen("CareerSettingsScreen")
export const IndustrySelectScreen = placeholderScreen("IndustrySelectScreen")
export const PerkSelectScreen = placeholderScreen("PerkSelectScreen")

// notifications
export const PushNotificationsOnboarding = placeholderScreen("PushNotificationsOnboarding")
