export { AppOnboarding } from "./AppOnboarding"
export { OnboardingSlideContent } from "./OnboardingSlideContent"
