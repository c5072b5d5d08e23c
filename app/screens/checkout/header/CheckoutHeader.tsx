import { observer } from "mobx-react-lite"
import { useEffect, useState } from "react"
import { useNavigation } from "@react-navigation/native"

import { DetailHeader } from "@/components/ComponentsIndex"
import { useAndroidBack, useCart } from "@/hooks/HooksIndex"
import { isMembershipCart } from "@/models/ModelsIndex"

import { LeaveCheckoutDialog } from "./LeaveCheckoutDialog"
import { useCancelOnLeave } from "./useCancelOnLeave"
import { useSwipeBack } from "./useSwipeBack"

/** Heads the checkout and guards the way out of it. */
export const CheckoutHeader = observer(() => {
  const { cart, checkoutScreenTx } = useCart()
  const { checkoutCompleted, purchaseStatus } = cart
  const navigation = useNavigation()
  const [isLeaving, setIsLeaving] = useState(false)
  const [isApplication] = useState(
    () => isMembershipCart(cart) && Boolean(cart.membershipType.requiresReview),
  )
  const isOpen = purchaseStatus === "idle" || purchaseStatus === "error"

  const goBack = () => {
    if (isLeaving) setIsLeaving(false)
    else if (checkoutCompleted) navigation.getParent()?.goBack()
    else if (isOpen) navigation.goBack()
    else setIsLeaving(true)
  }

  useAndroidBack(goBack)
  useSwipeBack(isOpen)
  useCancelOnLeave()
  useEffect(() => cart.openPurchase(), [cart])

  useEffect(() => {
    if (isApplication && purchaseStatus === "done") navigation.navigate("membershipUnderReview")
  }, [isApplication, purchaseStatus, navigation])

  return (
    <>
      <DetailHeader
        headerTx={checkoutScreenTx.header}
        leftItem={{ icon: "chevron-left", onPress: goBack }}
        removeBorder
      />
      {isLeaving && <LeaveCheckoutDialog onLeave={() => navigation.goBack()} onDismiss={goBack} />}
    </>
  )
})
