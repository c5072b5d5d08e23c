/** What the other layers use of the models. The entity models, mappers and requests stay in here. */
export * from "@/services/api/file/base64FileSchema"
export { markNotificationAsRead } from "@/services/api/notification/markNotificationAsRead"
export { isLinkingParams } from "@/utils/navigation/links/LinkingParams"
export { isNotificationData } from "@/utils/navigation/links/NotificationData"
export { buildContext } from "@/utils/records/buildContext"

export { type Account } from "./account/AccountModel"
export { AccountServiceModel } from "./account/AccountServiceModel"
export { TooltipId } from "./account/TooltipId"
export { type ActivityLocation, isActivityLocationWithCoordinates } from "./activity/ActivityLocationModel"
export {
  type Activity,
  type ActivityWithTickets,
  isActivity,
  isActivityWithCohosts,
  isActivityWithTickets,
  isFullActivity,
} from "./activity/ActivityModel"
export { ActivityStoreModel } from "./activity/ActivityStoreModel"
export {
  type CalendarFeedItem,
  type DateSectionHeaderData,
  isDateSectionHeaderData,
} from "./activity/getCalendarFeed"
export * from "./auth/AuthServiceModel"
export { AuthStatus } from "./auth/AuthStatus"
export { type CareerFilter, CareerFilterModel } from "./career-filter/CareerFilterModel"
export { getWorkModelLabel } from "./career-filter/getWorkModelLabel"
export { type Industry } from "./career-filter/IndustryModel"
export { type Perk } from "./career-filter/PerkModel"
export { IndustryStoreModel } from "./career-filter/IndustryStoreModel"
export { PerkStoreModel } from "./career-filter/PerkStoreModel"
export { type Cart, CartStoreModel } from "./cart/CartStoreModel"
export { type CartSummaryItem } from "./cart/cartFactory"
export { type DiscountCode } from "./cart/DiscountCodeModel"
export { type DiscountCodeForm, type DiscountCodeStore } from "./cart/DiscountCodeStoreModel"
export {
  type FullMembershipCart,
  isMembershipCart,
  isMembershipCartWithQuestions,
  type MembershipCart,
} from "./cart/MembershipCartModel"
export { type MembershipEntryCategory } from "./cart/MembershipEntryCategoryModel"
export { type PaymentIntentParams } from "./cart/PaymentIntentParamsModel"
export { type RequestedInfoForm } from "./cart/RequestedInfoForm"
export { isTicketCart, type TicketCart } from "./cart/TicketCartModel"
export {
  type RequestedInfoListItem,
  type TicketEntryCategory,
  TicketEntryCategoryModel,
} from "./cart/TicketEntryCategoryModel"
export { type TicketEntry } from "./cart/TicketEntryModel"
export { type CompanyAd, isCompanyAd } from "./company-ad/CompanyAdModel"
export { CompanyAdStoreModel } from "./company-ad/CompanyAdStoreModel"
export {
  type Company,
  type CompanyWithProfile,
  isCompany,
  isCompanyWithProfile,
  isFullCompany,
} from "./company/CompanyModel"
export { CompanyStoreModel } from "./company/CompanyStoreModel"
export { OfficeLocationStoreModel } from "./company/OfficeLocationStoreModel"
export { type Department, isDepartment } from "./department/DepartmentModel"
export { DepartmentStoreModel } from "./department/DepartmentStoreModel"
export { type Announcement } from "./feed/AnnouncementModel"
export * from "./feed/FeedItemModel"
export { FeedModuleType, isFeedModuleType } from "./feed/FeedModuleType"
export { FeedStoreModel } from "./feed/FeedStoreModel"
export { FileStoreModel } from "./file/FileStoreModel"
export { isFullJob, isJob, type Job } from "./job/JobModel"
export { JobStoreModel } from "./job/JobStoreModel"
export { LinkingServiceModel } from "./linking/LinkingServiceModel"
export { isFullMembershipType, isMembershipType } from "./membership/membershipTypeGuards"
export { type MembershipType } from "./membership/MembershipTypeModel"
export { MembershipStoreModel } from "./membership/MembershipStoreModel"
export { MessagingServiceModel } from "./messaging/MessagingServiceModel"
export { OFFER_LOCATION_TYPES, type OfferLocationType } from "@/services/api/offer/offerLocationTypes"
export { type Notification } from "./notification/NotificationModel"
export { NotificationStoreModel } from "./notification/NotificationStoreModel"
export { type OfferCategory } from "./offer/OfferCategoryModel"
export { OfferCategoryStoreModel } from "./offer/OfferCategoryStoreModel"
export {
  type ConsumableOffer,
  type FullOffer,
  isConsumableOffer,
  isFullOffer,
  isOffer,
  isOfferWithRequiredMemberships,
  isOnlineOffer,
  type Offer,
  type OfferWithRequiredMemberships,
  type OnlineOffer,
} from "./offer/OfferModel"
export { type OffersFilter } from "./offer/OffersFilterModel"
export { OFFER_SORT_TYPES, type OfferSortType } from "./offer/offerSortTypes"
export { OfferStoreModel } from "./offer/OfferStoreModel"
export { GUARDED_SCHOOL_KEYS, NON_STUDENT_ZYR_NODE_KEYS, OrgNodeStep } from "./onboarding/nodeKeys"
export { OnboardingStoreModel } from "./onboarding/OnboardingStoreModel"
export { type PaymentCard } from "./payment/PaymentCardModel"
export { PaymentCardStoreModel } from "./payment/PaymentCardStoreModel"
export { PaymentServiceModel } from "./payment/PaymentServiceModel"
export { type Actor } from "./post/ActorModel"
export { type PostComment } from "./post/PostCommentModel"
export { invertPostCommentsList, type Post } from "./post/PostModel"
export { PostStoreModel } from "./post/PostStoreModel"
export { type PostTarget } from "./post/PostTargetModel"
export { REACTION_TYPES, type ReactionType } from "@/services/api/reaction/reactionTypes"
export { type GetReactionsParams } from "@/services/api/reaction/getReactions"
export { getRecordElement } from "./reaction/getRecordElement"
export { type ReactionRelationInstance } from "./reaction/ReactionRelationModel"
export { type Reactions } from "./reaction/ReactionsModel"
export { ReactionStoreModel } from "./reaction/ReactionStoreModel"
export { LANGUAGES } from "./settings/LanguageModel"
export {
  type SearchableTab,
  type SearchResultItem,
  SearchResultStoreModel,
} from "./search/SearchResultStoreModel"
export {
  isSearchResultFooterItem,
  isSearchResultHeaderItem,
  type SearchResultHeaderItem,
} from "./search/searchResultTypeFactory"
export { SettingsStoreModel } from "./settings/SettingsStoreModel"
export { UserLocationModel } from "./settings/UserLocationModel"
export type { ContactDetails, Social } from "./value/ContactDetailsModel"
export type { Currency } from "./value/CurrencyModel"
export { getPriceLabel } from "./value/getPriceLabel"
export type { ImageSource } from "./value/ImageSourceModel"
export { isImageSourceProp } from "./value/isImageSourceProp"
export { type UserBinarySurvey } from "./survey/UserBinarySurveyModel"
export { isUserRatingSurvey, type UserRatingSurvey } from "./survey/UserRatingSurveyModel"
export { type UserSurvey } from "./survey/UserSurveyModel"
export { UserSurveyStoreModel } from "./survey/UserSurveyStoreModel"
export { type MorvellsTicketMembership } from "./ticket/scanner/MorvellsTicketMembershipModel"
export { type MorvellsTicket } from "./ticket/scanner/MorvellsTicketModel"
export { type ScannerStatus, TicketScannerServiceModel } from "./ticket/scanner/TicketScannerServiceModel"
export { type RequestedInfoAnswer } from "./ticket/RequestedInfoAnswerModel"
export { type RequestedInfo } from "./ticket/RequestedInfoModel"
export { RequestedInfoType } from "./ticket/RequestedInfoType"
export { type RequiredMemberships } from "./ticket/RequiredMembershipsModel"
export { EmailTicketTransferStoreModel } from "./ticket/EmailTicketTransferStoreModel"
export {
  isTicket,
  isTicketWithMemberships,
  isTicketWithRequestedInfoAnswers,
  type Ticket,
  type TicketMembership,
  type TransferTicketByEmailForm,
} from "./ticket/TicketModel"
export { TicketStoreModel } from "./ticket/TicketStoreModel"
export { type TicketType } from "./ticket/TicketTypeModel"
export { UIStoreModel } from "./ui/UIStoreModel"
export { type User } from "./user/UserModel"
export { UserStoreModel } from "./user/UserStoreModel"
export { rootZyrNode } from "./zyr-node/rootZyrNode"
export { STUDY_LEVELS } from "./zyr-node/StudyLevelModel"
export { isSubjectArea, type SubjectArea } from "./zyr-node/SubjectAreaModel"
export { type SubjectAreaCategory } from "./zyr-node/SubjectAreaCategoryModel"
export { SubjectAreaStoreModel } from "./zyr-node/SubjectAreaStoreModel"
export { type ZyrNode, ZyrNodeModel } from "./zyr-node/ZyrNodeModel"
