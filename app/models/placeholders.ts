import { placeholderStore } from "@/placeholder/placeholderStore"

// companies
export const CompanyStoreModel = placeholderStore("CompanyStore")

// jobs, career filter, career explorer and onboarding
export const CareerFilterModel = placeholderStore("CareerFilter")
export const JobStoreModel = placeholderStore("JobStore")

// home feed and app search
export const SearchResultStoreModel = placeholderStore("SearchResultStore")

// notifications
export const NotificationStoreModel = placeholderStore("NotificationStore")
