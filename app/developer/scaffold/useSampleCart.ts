/*
 * Opens one cart per mounted caller and fills it once the caller reports that its goods are on
 * sale. Which kind of cart it is depends on the openCart that the caller passes.
 */
import { useEffect, useState } from "react"
import { useStripePublicKey } from "@/hooks/payment/useStripePublicKey"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { generateUid } from "@/utils/generateUid"
import { useEvent } from "@/utils/useEvent"

const QUANTITIES = [2, 3, 1]

/** A cart with something in it, once there is something to sell. */
export const useSampleCart = (isOnSale: boolean, openCart: (key: string) => void) => {
  const { cartStore } = useStores()
  // The initialiser runs once per mount, so later renders find the same cart.
  const [key] = useState(() => generateUid())
  useStripePublicKey()

  const fillCart = useEvent(() => {
    // A cart that exists is left alone, so isOnSale turning true again does not reset its
    // quantities.
    if (cartStore.cartByKey(key)) return
    openCart(key)
    const categories = cartStore.cartByKey(key)?.entryCategories ?? []
    // With two categories the first gets 2 and the second 3, while the 1 finds no category and is
    // skipped.
    QUANTITIES.forEach((quantity, index) => categories[index]?.setQuantity(quantity))
  })
  useEffect(() => {
    if (isOnSale) fillCart()
  }, [isOnSale, fillCart])

  // Read while rendering, so that a caller wrapped in observer is drawn again when the cart
  // appears.
  return cartStore.cartByKey(key)
}
