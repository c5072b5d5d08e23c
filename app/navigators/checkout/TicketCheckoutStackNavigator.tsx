/*
 * Loads an activity and sells its tickets in a native stack that starts at the ticket types. The
 * placeholder is shown until the activity has its ticket data and the payment key is known. The
 * cart provider then surrounds the payment provider and the stack, so the screens share one cart
 * for the whole visit.
 */
import type { RouteProp } from "@react-navigation/native"
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { observer } from "mobx-react-lite"

import { useActivity } from "@/hooks/data/DataHooksIndex"
import { isActivityWithTickets } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { PaymentProvider } from "@/modules/ModulesIndex"
import {
  AddMembershipScreen,
  CheckoutScreen,
  MembershipDetailScreen,
  RequestedInfoScreen,
  TicketTypesScreen,
} from "@/screens/ScreensIndex"
import type { SignedInParamList, TicketCheckoutStackParamList } from "@/utils/navigation/routes"
import { noHeader } from "@/utils/navigation/screenOptions"

import { CheckoutPlaceholder } from "./CheckoutPlaceholder"
import { TicketCartProvider } from "./TicketCartProvider"

type TicketCheckoutProps = { route: RouteProp<SignedInParamList, "ticketCheckoutStack"> }

/**
 * Kept outside the component so that its identity, and with it the mounted screens, survives a
 * render.
 */
const Stack = createNativeStackNavigator<TicketCheckoutStackParamList>()

/** Buys tickets to one activity. */
export const TicketCheckoutStackNavigator = observer(({ route }: TicketCheckoutProps) => {
  const { activity, getActivity, getActivityStatus } = useActivity(route.params.activityKey)
  const { stripePublicKey } = useStores().paymentService

  // An activity that is loaded but fails isActivityWithTickets still counts as not ready. The
  // retry loads the activity again, and the placeholder itself sees to the key.
  if (!stripePublicKey || !isActivityWithTickets(activity)) {
    return <CheckoutPlaceholder status={getActivityStatus} retry={() => void getActivity()} />
  }
  return (
    <TicketCartProvider activity={activity}>
      <PaymentProvider publishableKey={stripePublicKey}>
        <Stack.Navigator initialRouteName="ticketTypes" screenOptions={noHeader}>
          <Stack.Screen name="ticketTypes" component={TicketTypesScreen} />
          <Stack.Screen name="requestedInfo" component={RequestedInfoScreen} />
          <Stack.Screen name="checkoutScreen" component={CheckoutScreen} />
          <Stack.Screen name="addMembership" component={AddMembershipScreen} />
          <Stack.Screen name="membershipDetail" component={MembershipDetailScreen} />
        </Stack.Navigator>
      </PaymentProvider>
    </TicketCartProvider>
  )
})
