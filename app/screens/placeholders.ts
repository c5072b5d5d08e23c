import { placeholderComponent, placeholderScreen } from "@/placeholder/placeholder"

// the private part of the student's own profile
export const SavedJobs = placeholderComponent("SavedJobs")

// posts, comments, reactions and user profiles

// notifications
export const PushNotificationsOnboarding = placeholderScreen("PushNotificationsOnboarding")
