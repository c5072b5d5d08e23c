import { CART_STATUSES } from "./cartStatuses"

/** A word that the app doesn't know tells nothing: taken for "unpaid", it could cancel what has been paid for. */
export const cartStatusMapper = (word: string) => {
  const status = CART_STATUSES.find((known) => known === word)
  if (!status) throw new Error(`There is no cart status "${word}"`)
  return status
}
