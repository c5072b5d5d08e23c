/*
 * Draws the header and ties the cart's purchase to navigation: it opens the purchase, cancels it
 * on removal, and asks before leaving while something is at stake. A purchase that turns out to be
 * an application moves on to the review screen by itself.
 */
import { observer } from "mobx-react-lite"
import { useEffect } from "react"
import { useNavigation } from "@react-navigation/native"

import { DetailHeader } from "@/components/ComponentsIndex"
import { useAndroidBack, useCart } from "@/hooks/HooksIndex"
import { useOpenChange } from "@/hooks/useOpenChange"
import { useAppFocus } from "@/utils/navigation/useAppFocus"
import { useSwipeBack } from "@/utils/navigation/useSwipeBack"

import { LeaveCheckoutDialog } from "./LeaveCheckoutDialog"
import { useCancelOnLeave } from "./useCancelOnLeave"
import { useLeaveQuestion } from "./useLeaveQuestion"

/** Heads the checkout and guards the way out of it. */
export const CheckoutHeader = observer(() => {
  const { cart, checkoutScreenTx } = useCart()
  const { checkoutCompleted, isAtStake, purchaseStatus } = cart
  const navigation = useNavigation()
  // Done without an order means that an application was sent, so there is nothing to pay here.
  const hasApplied = purchaseStatus === "done" && !cart.order
  const isOpen = purchaseStatus === "idle" || purchaseStatus === "error"
  const { isAsking, leave, stay } = useLeaveQuestion(isAtStake)

  const goBack = () => {
    // Goes back in the parent navigator, which leaves the whole checkout instead of returning to
    // its earlier step.
    if (checkoutCompleted) navigation.getParent()?.goBack()
    else navigation.goBack()
  }

  useAndroidBack(goBack)
  useSwipeBack(isOpen && !isAtStake)
  useCancelOnLeave()
  useOpenChange()
  // Runs again only for another cart. React takes whatever openPurchase returns as the effect's
  // cleanup.
  useEffect(() => cart.openPurchase(), [cart])
  useAppFocus(() => cart.order?.see())

  useEffect(() => {
    if (hasApplied) navigation.navigate("membershipUnderReview")
  }, [hasApplied, navigation])

  return (
    <>
      <DetailHeader
        headerTx={checkoutScreenTx.header}
        leftItem={{ icon: "chevron-left", onPress: goBack }}
        removeBorder
      />
      {isAsking && <LeaveCheckoutDialog onLeave={leave} onDismiss={stay} />}
    </>
  )
})
