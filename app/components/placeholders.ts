import { placeholderComponent } from "@/placeholder/placeholder"

// offers
export const OfferCard = placeholderComponent("OfferCard")
export const OfferCardActionMenuButton = placeholderComponent("OfferCardActionMenuButton")
export const OfferFeedCard = placeholderComponent("OfferFeedCard")

// jobs
export const JobCard = placeholderComponent("JobCard")
export const JobFeedCard = placeholderComponent("JobFeedCard")

// home feed and surveys
export const AnnouncementCard = placeholderComponent("AnnouncementCard")
