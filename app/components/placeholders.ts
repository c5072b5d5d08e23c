import { placeholderComponent } from "@/placeholder/placeholder"

// offers
export const OfferCard = placeholderComponent("OfferCard")
export const OfferCardActionMenuButton = placeholderComponent("OfferCardActionMenuButton")
export const OfferFeedCard = placeholderComponent("OfferFeedCard")

// companies
export const CompanyCard = placeholderComponent("CompanyCard")
export const CompanyFollowButton = placeholderComponent("CompanyFollowButton")
export const ConnectButton = placeholderComponent("ConnectButton")
export const ConnectDialog = placeholderComponent("ConnectDialog")
export const ConnectDialogProvider = placeholderComponent("ConnectDialogProvider")
export const EmploymentTypeBadge = placeholderComponent("EmploymentTypeBadge")
export const PerkBadge = placeholderComponent("PerkBadge")
export const PerkCard = placeholderComponent("PerkCard")

// jobs
export const JobCard = placeholderComponent("JobCard")
export const JobFeedCard = placeholderComponent("JobFeedCard")

// home feed and surveys
export const AnnouncementCard = placeholderComponent("AnnouncementCard")
export const BinarySurveyCard = placeholderComponent("BinarySurveyCard")
export const RatingSurveyCard = placeholderComponent("RatingSurveyCard")
export const SurveyCard = placeholderComponent("SurveyCard")
