/*
 * Supplies the handlers that lead to the purchase. Both have the cart follow the application
 * before they navigate, so the next screen opens on a cart that is already set up.
 */
import type { RefObject } from "react"
import type { ScrollView } from "react-native"
import { useMembershipCart } from "@/hooks/HooksIndex"
import type { FullMembershipTypeWithFullApplication } from "@/models/membership/membershipTypeGuards"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { usePush } from "@/utils/navigation/usePush"

/** The ways from an application or an invitation to the purchase. */
export const useOpenCheckout = (
  membershipType: FullMembershipTypeWithFullApplication,
  scrollRef: RefObject<ScrollView | null>,
) => {
  const { uiStore } = useStores()
  const { membershipCart } = useMembershipCart()
  const push = usePush()

  const continueCheckout = () => {
    membershipCart.followApplication()
    push("checkoutScreen")
  }

  const acceptInvitation = () => {
    const { application, details, hasQuestions, requiresAdditionalMemberships } = membershipType
    // This return comes before the cart is touched, so a refused acceptance leaves it as it was
    // and just raises the toaster and scrolls down.
    if (requiresAdditionalMemberships && details.type !== "standard") {
      uiStore.setProp("showRequiredMembershipsToaster", true)
      scrollRef.current?.scrollToEnd()
      return
    }
    membershipCart.followApplication()
    // Not every invitation says for which period.
    const hasPeriods = Boolean(application.details.requestedMembershipPeriodList?.length)
    // A standard membership goes to the choice of periods even if some were requested. Another
    // type with two requested periods skips that choice and opens the form if it has questions, or
    // else the checkout.
    if (details.type === "standard" || !hasPeriods) push("membershipPeriods")
    else push(hasQuestions ? "membershipApplicationForm" : "checkoutScreen")
  }

  return { continueCheckout, acceptInvitation }
}
