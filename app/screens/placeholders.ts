import { placeholderScreen } from "@/placeholder/placeholder"

// posts, comments, reactions and user profiles

// notifications
export const PushNotificationsOnboarding = placeholderScreen("PushNotificationsOnboarding")
