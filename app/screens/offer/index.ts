import { lazyScreen } from "../lazyScreen"

export const ConsumeOfferFeedbackScreen = lazyScreen(
  async () => (await import("./consume-feedback/ConsumeOfferFeedbackScreen")).ConsumeOfferFeedbackScreen,
)
export const OfferCodeScreen = lazyScreen(
  async () => (await import("./code/OfferCodeScreen")).OfferCodeScreen,
)
