import { hasAction, isAvailableAsync, requestReview } from "expo-store-review"

/** Lets the system ask for a rating, where it can. Browsers can't. */
export const requestStoreReview = async () => {
  const canAsk = await Promise.all([isAvailableAsync(), hasAction()])
  if (!canAsk.includes(false)) await requestReview()
}
