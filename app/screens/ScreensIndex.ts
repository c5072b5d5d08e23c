export { DevScreen } from "@/developer"
export * from "./account"
export * from "./activity"
export * from "./app-onboarding"
export * from "./auth"
export * from "./checkout"
export * from "./company"
export * from "./department"
export * from "./feed"
export * from "./fun-fact"
export * from "./gate/ErrorBoundary"
export * from "./gate/MaintenanceScreen"
export * from "./gate/NetworkTroubleScreen"
export * from "./gate/UpdateScreen"
export * from "./job"
export * from "./map"
export * from "./membership"
export * from "./membership-checkout"
export * from "./notification"
export * from "./offer"
export * from "./onboarding"
export { CompanyOffersSection } from "@/modules/placeholders"
export {
  AreaSelectScreen,
  CareerExplorerScreen,
  CareerFilterScreen,
  CareerOnboarding,
  CareerSettingsScreen,
  CompanyOffersScreen,
  DepartmentOffersScreen,
  IndustrySelectScreen,
  OfferLocationsScreen,
  OffersExplorerScreen,
  PerkSelectScreen,
} from "./placeholders"
export * from "./post"
export * from "./reaction"
export * from "./settings"
export * from "./survey"
export * from "./ticket-scanner"
export * from "./ticket"
export * from "./user"
export * from "./web-page"
export * from "./zyr-node"
