import { StackActions } from "@react-navigation/native"

import type { ButtonProps } from "@/components/button/Button"
import { navigationRef } from "@/utils/navigation/navigationRef"

/** Leads to the student's application, also from the checkout that they may still be in. */
export const viewApplicationButton = (membershipTypeKey: string): ButtonProps => ({
  tx: "membership-detail.view-application:button-text",
  onPress: () => navigationRef.dispatch(StackActions.push("membershipCheckoutStack", { membershipTypeKey })),
})
