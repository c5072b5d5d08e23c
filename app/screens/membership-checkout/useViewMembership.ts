import { CommonActions, useNavigation } from "@react-navigation/native"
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
    // Of a stack that stays the same one, browsers forget the steps that are gone.
    navigation.dispatch((state) =>
      CommonActions.reset({ ...state, index: 0, routes: [{ name: "membershipDetail", params }] }),
    )
  }
}
