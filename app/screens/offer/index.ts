/*
 * Gathers the offer screens for navigation without loading them. Each export hands lazyScreen a
 * function that imports the screen's module and picks the component out of it by name. The import
 * has to stay inside that function: a static one at the top would load the screen along with this
 * index. Paths are written out in full because the bundler has to find them as literals.
 */
import { lazyScreen } from "../lazyScreen"

export const ConsumeOfferFeedbackScreen = lazyScreen(
  async () => (await import("./consume-feedback/ConsumeOfferFeedbackScreen")).ConsumeOfferFeedbackScreen,
)
export const OfferCategorySelectScreen = lazyScreen(
  async () => (await import("./filter/OfferCategorySelectScreen")).OfferCategorySelectScreen,
)
export const OfferCodeScreen = lazyScreen(
  async () => (await import("./code/OfferCodeScreen")).OfferCodeScreen,
)
export const OfferDetailScreen = lazyScreen(
  async () => (await import("./detail/OfferDetailScreen")).OfferDetailScreen,
)
export const OfferSelectScreen = lazyScreen(
  async () => (await import("./select/OfferSelectScreen")).OfferSelectScreen,
)
export const OffersFilterScreen = lazyScreen(
  async () => (await import("./filter/OffersFilterScreen")).OffersFilterScreen,
)
export const OffersExplorerScreen = lazyScreen(
  async () => (await import("./explorer/OffersExplorerScreen")).OffersExplorerScreen,
)
export const CompanyOffersScreen = lazyScreen(
  async () => (await import("./CompanyOffersScreen")).CompanyOffersScreen,
)
export const DepartmentOffersScreen = lazyScreen(
  async () => (await import("./DepartmentOffersScreen")).DepartmentOffersScreen,
)
export const OfferLocationsScreen = lazyScreen(
  async () => (await import("./OfferLocationsScreen")).OfferLocationsScreen,
)
