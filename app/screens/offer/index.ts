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
