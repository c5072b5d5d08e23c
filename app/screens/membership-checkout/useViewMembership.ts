import { useNavigation } from "@react-navigation/native"
import { useCart } from "@/hooks/HooksIndex"
import { useCloseCheckout } from "./useCloseCheckout"

/** Leads from the end of a membership's checkout to the membership. */
export const useViewMembership = () => {
  const { cart, shouldGoBackOnSuccess } = useCart()
  const navigation = useNavigation()
  const close = useCloseCheckout()

  return () => {
    if (shouldGoBackOnSuccess) return close()
    const params = { membershipTypeKey: cart.meta.hostKey }
    navigation.reset({ index: 0, routes: [{ name: "membershipDetail", params }] })
  }
}
