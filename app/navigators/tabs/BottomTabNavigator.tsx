/*
 * Lays out the tabs together with the dialogs, alerts and render-nothing helpers that live as long
 * as the tabs do. The tab navigator and the tooltip host sit inside the onboarding wrapper, so the
 * greeting covers them; the components after the wrapper stay outside that cover. Two of the five
 * tab slots change with the account's career setting, which also helps to choose the start tab.
 */
import { observer } from "mobx-react-lite"
import { ModalHost } from "@/components/ComponentsIndex"
import { TabBarContextProvider, useRemoteLanguage } from "@/hooks/HooksIndex"
import { useStripePublicKey } from "@/hooks/payment/useStripePublicKey"
import { useStores } from "@/models/root-store/RootStoreIndex"
import {
  LeftOrderDialog,
  LeftTransferDialog,
  NotificationAlerts,
  UpdateToReceiveTicketDialog,
} from "@/modules/ModulesIndex"
import { QVHuntCelebrationScreen } from "@/screens/hunt/QVHuntCelebrationScreen"
import { hasTab } from "@/utils/navigation/hasTab"
import type { BottomTabParamList } from "@/utils/navigation/routes"
import { CalendarStackNavigator } from "../stacks/CalendarStackNavigator"
import { CareerStackNavigator } from "../stacks/CareerStackNavigator"
import { ExplorerStackNavigator } from "../stacks/ExplorerStackNavigator"
import { HomeStackNavigator } from "../stacks/HomeStackNavigator"
import { MembershipStackNavigator } from "../stacks/MembershipStackNavigator"
import { NotificationStackNavigator } from "../stacks/NotificationStackNavigator"
import { OffersStackNavigator } from "../stacks/OffersStackNavigator"
import { AppOnboardingWrapper } from "./AppOnboardingWrapper"
import { createBottomTabNavigator } from "./createBottomTabNavigator"
import { getStartTab } from "./getStartTab"
import { InitialLinkHandler } from "./InitialLinkHandler"
import { Messaging } from "./Messaging"
import { ScreenLoader } from "./ScreenLoader"
import { TrackingConsent } from "./TrackingConsent"
import { UpdateUserLocation } from "./UpdateUserLocation"

/**
 * Made once for the module: a navigator created while rendering would be a new component type on
 * each render, and the tabs would lose their state.
 */
const Tab = createBottomTabNavigator<BottomTabParamList>()

export const BottomTabNavigator = observer(() => {
  const { accountService, activityStore } = useStores()
  // Counts as off until there is an account. The start tab and the tab set must get this same
  // value: for "no" and true getStartTab answers careerStack, and that tab has to be registered
  // below.
  const hasCareerEnabled = accountService.account?.hasCareerEnabled ?? false
  useStripePublicKey()
  useRemoteLanguage()

  // The start tab is also where the back button leads from the other tabs. It is used for the
  // navigator's first state, so activities that change later don't move the student to another
  // tab. A change of the career setting swaps screens while the navigator is mounted, and the
  // state of a replaced tab goes with it.
  return (
    <TabBarContextProvider>
      <AppOnboardingWrapper>
        <Tab.Navigator
          initialRouteName={getStartTab(activityStore.hasUpcomingActivities, hasCareerEnabled)}
          backBehavior="initialRoute"
        >
          <Tab.Screen name="calendarStack" component={CalendarStackNavigator} />
          <Tab.Screen name="membershipStack" component={MembershipStackNavigator} />
          <Tab.Screen name="homeStack" component={HomeStackNavigator} />
          {hasTab("careerStack", hasCareerEnabled) ? (
            <Tab.Screen name="careerStack" component={CareerStackNavigator} />
          ) : (
            <Tab.Screen name="explorerStack" component={ExplorerStackNavigator} />
          )}
          {hasTab("offersStack", hasCareerEnabled) ? (
            <Tab.Screen name="offersStack" component={OffersStackNavigator} />
          ) : (
            <Tab.Screen name="notificationStack" component={NotificationStackNavigator} />
          )}
        </Tab.Navigator>
        <ModalHost name="tabbarTooltip" />
      </AppOnboardingWrapper>
      <NotificationAlerts />
      <LeftOrderDialog />
      <LeftTransferDialog />
      <UpdateToReceiveTicketDialog />
      <InitialLinkHandler />
      <Messaging />
      <UpdateUserLocation />
      <ScreenLoader />
      {__FLAGS__.QV_HUNT && <QVHuntCelebrationScreen />}
      <TrackingConsent />
    </TabBarContextProvider>
  )
})
