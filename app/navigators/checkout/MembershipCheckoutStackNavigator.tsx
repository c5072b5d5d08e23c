/*
 * Loads a membership type and runs its checkout as a native stack of screens. Until both the type
 * in full and the payment key are there, a placeholder stands in and offers a retry. After that
 * the cart provider wraps the payment provider, which wraps the stack, so each screen can reach
 * the cart and the payment library.
 */
import type { RouteProp } from "@react-navigation/native"
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { observer } from "mobx-react-lite"

import { useMembershipType } from "@/hooks/data/DataHooksIndex"
import { isFullMembershipType } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { PaymentProvider } from "@/modules/ModulesIndex"
import {
  CheckoutScreen,
  MembershipApplicationDetailScreen,
  MembershipApplicationFormScreen,
  MembershipDetailScreen,
  MembershipPeriodsScreen,
  MembershipUnderReviewScreen,
} from "@/screens/ScreensIndex"
import type { MembershipCheckoutStackParamList, SignedInParamList } from "@/utils/navigation/routes"
import { noHeader } from "@/utils/navigation/screenOptions"

import { CheckoutPlaceholder } from "./CheckoutPlaceholder"
import { MembershipCartProvider } from "./MembershipCartProvider"

type MembershipCheckoutProps = { route: RouteProp<SignedInParamList, "membershipCheckoutStack"> }

/**
 * Created once at module level: a stack made during rendering would be a new component each time
 * and would lose its screens' state.
 */
const Stack = createNativeStackNavigator<MembershipCheckoutStackParamList>()

/** Buys periods of one membership type, or applies for it. */
export const MembershipCheckoutStackNavigator = observer(({ route }: MembershipCheckoutProps) => {
  const { membershipTypeKey, initialScreen, shouldGoBackOnSuccess } = route.params
  const { membershipType, getMembershipType, getMembershipTypeStatus } = useMembershipType(membershipTypeKey)
  const { stripePublicKey } = useStores().paymentService

  // Both values come from observed or loaded data, so this check runs again when either arrives.
  // Should one go missing later, the whole stack unmounts and its navigation state goes with it.
  // Below this line both are known to be usable, which also narrows their types.
  if (!stripePublicKey || !isFullMembershipType(membershipType)) {
    return <CheckoutPlaceholder status={getMembershipTypeStatus} retry={() => void getMembershipType()} />
  }
  // The route's key names the cart, so two visits to the same membership type, being two routes,
  // don't share one. Without an initialScreen the stack starts at the application details.
  return (
    <MembershipCartProvider
      membershipType={membershipType}
      routeKey={route.key}
      shouldGoBackOnSuccess={shouldGoBackOnSuccess}
    >
      <PaymentProvider publishableKey={stripePublicKey}>
        <Stack.Navigator
          initialRouteName={initialScreen ?? "membershipApplicationDetail"}
          screenOptions={noHeader}
        >
          <Stack.Screen name="membershipApplicationDetail" component={MembershipApplicationDetailScreen} />
          <Stack.Screen name="membershipApplicationForm" component={MembershipApplicationFormScreen} />
          <Stack.Screen name="checkoutScreen" component={CheckoutScreen} />
          <Stack.Screen name="membershipDetail" component={MembershipDetailScreen} />
          <Stack.Screen name="membershipPeriods" component={MembershipPeriodsScreen} />
          <Stack.Screen
            name="membershipUnderReview"
            component={MembershipUnderReviewScreen}
            options={{ gestureEnabled: false }}
          />
        </Stack.Navigator>
      </PaymentProvider>
    </MembershipCartProvider>
  )
})
