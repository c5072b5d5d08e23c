import { placeholderComponent } from "@/placeholder/placeholder"

// design system

// accounts, sign-up, onboarding and settings
export const LanguagePicker = placeholderComponent("LanguagePicker")
export const TermsAndConditions = placeholderComponent("TermsAndConditions")
export const UserProfileFormProvider = placeholderComponent("UserProfileFormProvider")
export const VerifyStudentDialog = placeholderComponent("VerifyStudentDialog")

// organisation tree and departments
export const DepartmentDetail = placeholderComponent("DepartmentDetail")
export const DepartmentFeedModule = placeholderComponent("DepartmentFeedModule")
export const DepartmentList = placeholderComponent("DepartmentList")
export const ViewAllItem = placeholderComponent("ViewAllItem")
export const ZyrNodeDetail = placeholderComponent("ZyrNodeDetail")

// activities and calendar
export const ActivityDetail = placeholderComponent("ActivityDetail")
export const ActivityList = placeholderComponent("ActivityList")

// cart, checkout and payment cards
export const DiscountCodeCard = placeholderComponent("DiscountCodeCard")

// memberships
export const KivoMasterCard = placeholderComponent("KivoMasterCard")
export const MembershipApplicationList = placeholderComponent("MembershipApplicationList")
export const MembershipList = placeholderComponent("MembershipList")
export const RequiredMembershipsSection = placeholderComponent("RequiredMembershipsSection")
export const UserMembershipList = placeholderComponent("UserMembershipList")

// posts, comments, reactions and user profiles
export const PostCommentEditor = placeholderComponent("PostCommentEditor")
export const PostEditor = placeholderComponent("PostEditor")
export const PostList = placeholderComponent("PostList")
export const UserDetail = placeholderComponent("UserDetail")
export const UserList = placeholderComponent("UserList")

// offers
export const MissingMembershipDialog = placeholderComponent("MissingMembershipDialog")
export const OfferButtonStack = placeholderComponent("OfferButtonStack")
export const OfferDetail = placeholderComponent("OfferDetail")
export const OfferFeedModule = placeholderComponent("OfferFeedModule")
export const OfferList = placeholderComponent("OfferList")
export const OfferOwnerSection = placeholderComponent("OfferOwnerSection")
export const OffersFilterFormProvider = placeholderComponent("OffersFilterFormProvider")
export const OffersSection = placeholderComponent("OffersSection")

// companies
export const CareerAdsFeedModule = placeholderComponent("CareerAdsFeedModule")
export const CompanyList = placeholderComponent("CompanyList")
export const CompanyMap = placeholderComponent("CompanyMap")
export const CompanyOffersSection = placeholderComponent("CompanyOffersSection")
export const CompanyProfileDetail = placeholderComponent("CompanyProfileDetail")
export const CompanyProfileModalContextProvider = placeholderComponent("CompanyProfileModalContextProvider")
export const CompanyProfileModalWrapper = placeholderComponent("CompanyProfileModalWrapper")
export const FunFact = placeholderComponent("FunFact")

// jobs, career filter, career explorer and onboarding
export const CareerFilterFormProvider = placeholderComponent("CareerFilterFormProvider")
export const CareerOnboardingContextProvider = placeholderComponent("CareerOnboardingContextProvider")
export const JobButtonStack = placeholderComponent("JobButtonStack")
export const JobDetail = placeholderComponent("JobDetail")
export const JobFeedModule = placeholderComponent("JobFeedModule")
export const JobList = placeholderComponent("JobList")
export const JobMap = placeholderComponent("JobMap")
export const JobModalContextProvider = placeholderComponent("JobModalContextProvider")
export const JobModalWrapper = placeholderComponent("JobModalWrapper")
export const OnboardingHeader = placeholderComponent("OnboardingHeader")

// home feed, surveys and partner campaigns
export const NextSurveyCard = placeholderComponent("NextSurveyCard")
export const QVHuntCelebration = placeholderComponent("QVHuntCelebration")

// notifications
export const NotificationAlerts = placeholderComponent("NotificationAlerts")
