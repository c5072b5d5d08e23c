import { placeholderStore } from "@/placeholder/placeholderStore"

// tickets, ticket transfer and ticket scanner
export const EmailTicketTransferStoreModel = placeholderStore("EmailTicketTransferStore")
export const TicketScannerServiceModel = placeholderStore("TicketScannerService")
export const TicketStoreModel = placeholderStore("TicketStore")

// cart, checkout and payment cards
export const PaymentCardStoreModel = placeholderStore("PaymentCardStore")

// posts, comments, reactions and user profiles
export const FileStoreModel = placeholderStore("FileStore")
export const PostStoreModel = placeholderStore("PostStore")
export const ReactionStoreModel = placeholderStore("ReactionStore")

// companies
export const CompanyAdStoreModel = placeholderStore("CompanyAdStore")
export const CompanyStoreModel = placeholderStore("CompanyStore")
export const OfficeLocationStoreModel = placeholderStore("OfficeLocationStore")

// jobs, career filter, career explorer and onboarding
export const CareerFilterModel = placeholderStore("CareerFilter")
export const IndustryStoreModel = placeholderStore("IndustryStore")
export const JobStoreModel = placeholderStore("JobStore")

// home feed and app search
export const SearchResultStoreModel = placeholderStore("SearchResultStore")

// notifications
export const NotificationStoreModel = placeholderStore("NotificationStore")
