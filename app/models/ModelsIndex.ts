/** What the other layers use of the models. The entity models, mappers and requests stay in here. */
export {
  CareerFilterModel,
  CompanyAdStoreModel,
  CompanyStoreModel,
  DepartmentStoreModel,
  FileStoreModel,
  IndustryStoreModel,
  JobStoreModel,
  MembershipStoreModel,
  NotificationStoreModel,
  OfficeLocationStoreModel,
  OnboardingStoreModel,
  PaymentCardStoreModel,
  PostStoreModel,
  ReactionStoreModel,
  SearchResultStoreModel,
  TicketScannerServiceModel,
  TicketStoreModel,
  UserStoreModel,
} from "./placeholders"

export * from "@/services/api/file/base64FileSchema"
export { buildContext } from "@/utils/records/buildContext"

export { type Account } from "./account/AccountModel"
export { AccountServiceModel } from "./account/AccountServiceModel"
export { TooltipId } from "./account/TooltipId"
export { ActivityStoreModel } from "./activity/ActivityStoreModel"
export * from "./auth/AuthServiceModel"
export { AuthStatus } from "./auth/AuthStatus"
export { PerkStoreModel } from "./career-filter/PerkStoreModel"
export { CartStoreModel } from "./cart/CartStoreModel"
export { FeedStoreModel } from "./feed/FeedStoreModel"
export { LinkingServiceModel } from "./linking/LinkingServiceModel"
export { MessagingServiceModel } from "./messaging/MessagingServiceModel"
export { type OfferCategory } from "./offer/OfferCategoryModel"
export { OfferCategoryStoreModel } from "./offer/OfferCategoryStoreModel"
export { OfferStoreModel } from "./offer/OfferStoreModel"
export { PaymentServiceModel } from "./payment/PaymentServiceModel"
export { LANGUAGES } from "./settings/LanguageModel"
export { SettingsStoreModel } from "./settings/SettingsStoreModel"
export { UserLocationModel } from "./settings/UserLocationModel"
export type { ContactDetails, Social } from "./shared/ContactDetailsModel"
export type { Currency } from "./shared/CurrencyModel"
export { getPriceLabel } from "./shared/getPriceLabel"
export type { ImageSource } from "./shared/ImageSourceModel"
export { isImageSourceProp } from "./shared/isImageSourceProp"
export { UserSurveyStoreModel } from "./survey/UserSurveyStoreModel"
export { UIStoreModel } from "./ui/UIStoreModel"
export { rootZyrNode } from "./zyr-node/rootZyrNode"
export { STUDY_LEVELS } from "./zyr-node/StudyLevelModel"
export { type SubjectArea } from "./zyr-node/SubjectAreaModel"
export { SubjectAreaStoreModel } from "./zyr-node/SubjectAreaStoreModel"
export { type ZyrNode, ZyrNodeModel } from "./zyr-node/ZyrNodeModel"
