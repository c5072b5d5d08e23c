/*
 * Loads a membership type, has a sample cart filled with its periods and provides that cart to the
 * children. They stay unmounted until the cart exists; observing the store brings about the render
 * that shows them.
 */
import type { PropsWithChildren } from "react"
import { observer } from "mobx-react-lite"
import { CartContext } from "@/hooks/HooksIndex"
import { useMembershipType } from "@/hooks/data/DataHooksIndex"
import { isMembershipCart } from "@/models/ModelsIndex"
import { isFullMembershipTypeWithPeriods } from "@/models/membership/membershipTypeGuards"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useSampleCart } from "./useSampleCart"

/** Gives the screen within a cart of membership periods. */
export const MembershipCheckoutContainer = observer(
  ({ membershipTypeKey, children }: PropsWithChildren<{ membershipTypeKey: string }>) => {
    const { cartStore } = useStores()
    const { membershipType } = useMembershipType(membershipTypeKey)
    // The callback runs only once the guard has accepted the membership type, which is what the
    // non-null assertion relies on.
    const cart = useSampleCart(isFullMembershipTypeWithPeriods(membershipType), (key) =>
      cartStore.setMembershipCart(key, membershipType!),
    )
    return isMembershipCart(cart) ? (
      <CartContext.Provider value={{ cart }}>{children}</CartContext.Provider>
    ) : null
  },
)
