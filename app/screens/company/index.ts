/*
 * Offers the company screens through dynamic imports: a screen's module is asked for only when its
 * loader runs, which then picks the named component from it.
 */
import { lazyScreen } from "../lazyScreen"

export const CompaniesScreen = lazyScreen(async () => (await import("./CompaniesScreen")).CompaniesScreen)
export const CompanyDetailScreen = lazyScreen(
  async () => (await import("./detail/CompanyDetailScreen")).CompanyDetailScreen,
)
export const CompanyLocationsScreen = lazyScreen(
  async () => (await import("./CompanyLocationsScreen")).CompanyLocationsScreen,
)
export const FollowingCompaniesScreen = lazyScreen(
  async () => (await import("./following/FollowingCompaniesScreen")).FollowingCompaniesScreen,
)
