/*
 * Holds the two groups of screens that the root stack has only while `showMainStack` is true:
 * pages, and modals that share the `modal` options. Both are elements built once, when the module
 * loads. When they leave the navigator, the root router drops their open routes, because it keeps
 * only names that still exist.
 */
import {
  AccountScreen,
  CareerOnboarding,
  ClaimEmailTicketTransferScreen,
  ConsumeOfferFeedbackScreen,
  CreateCommentScreen,
  CreatePostScreen,
  EditCommentScreen,
  EditPostScreen,
  FunFactModal,
  ImageGalleryFullscreenScreen,
  ImageGalleryScreen,
  MembershipInviteScreen,
  NotificationDetailScreen,
  NotificationsScreen,
  OfferCodeScreen,
  PushNotificationsOnboarding,
  ReactionsScreen,
  StudDashScreen,
  SurveyCommentScreen,
  TransferTicketScreen,
  WebScreen,
} from "@/screens/ScreensIndex"
import { fullScreenFade, modal } from "@/utils/navigation/screenOptions"
import { MembershipCheckoutStackNavigator } from "../checkout/MembershipCheckoutStackNavigator"
import { TicketCheckoutStackNavigator } from "../checkout/TicketCheckoutStackNavigator"
import { CareerFilterStackNavigator } from "../stacks/CareerFilterStackNavigator"
import { commonStack } from "../stacks/commonStack"
import { OffersFilterStackNavigator } from "../stacks/OffersFilterStackNavigator"
import { ProfileEditorStackNavigator } from "../stacks/ProfileEditorStackNavigator"
import { SettingsStackNavigator } from "../stacks/SettingsStackNavigator"
import { BottomTabNavigator } from "../tabs/BottomTabNavigator"
import { Stack } from "./Stack"

/**
 * `bottomTabs` is the route that `getFirstRoute` picks for this group when the scaffold is off, so
 * it has to stay registered under that name: the router puts no route beneath the others if its
 * name is unknown. The two checkouts are pages on purpose, since the router closes modals beneath
 * them on iOS. `commonStack` takes the stack as an argument, so the tabs can add the same screens
 * to their own.
 */
export const signedInRoutes = (
  <Stack.Group>
    <Stack.Screen name="bottomTabs" component={BottomTabNavigator} />
    <Stack.Screen name="claimTicket" component={ClaimEmailTicketTransferScreen} />
    <Stack.Screen name="membershipCheckoutStack" component={MembershipCheckoutStackNavigator} />
    <Stack.Screen name="membershipInvite" component={MembershipInviteScreen} />
    <Stack.Screen name="notificationDetail" component={NotificationDetailScreen} />
    <Stack.Screen name="notifications" component={NotificationsScreen} />
    <Stack.Screen name="profile" component={AccountScreen} />
    <Stack.Screen name="settingsStack" component={SettingsStackNavigator} />
    <Stack.Screen name="ticketCheckoutStack" component={TicketCheckoutStackNavigator} />
    {commonStack(Stack)}
  </Stack.Group>
)

/**
 * The router doesn't see these options and tells modals by the `modals` record in `rootRouter.ts`,
 * so a screen added here needs its name there too. Otherwise it would count as a page: opened
 * above a checkout with something at stake, it would take the checkout's place. A screen's own
 * options are merged over those of the group, so `studDash` changes its presentation and keeps
 * whatever else `modal` sets.
 */
export const signedInModals = (
  <Stack.Group screenOptions={modal}>
    <Stack.Screen name="careerFilterStack" component={CareerFilterStackNavigator} />
    <Stack.Screen name="careerOnboarding" component={CareerOnboarding} />
    <Stack.Screen name="consumeOfferFeedback" component={ConsumeOfferFeedbackScreen} />
    <Stack.Screen name="createPost" component={CreatePostScreen} />
    <Stack.Screen name="createComment" component={CreateCommentScreen} />
    <Stack.Screen name="editPost" component={EditPostScreen} />
    <Stack.Screen name="editComment" component={EditCommentScreen} />
    <Stack.Screen
      name="funFact"
      component={FunFactModal}
      options={{ presentation: "transparentModal", animation: "fade" }}
    />
    <Stack.Screen name="reactions" component={ReactionsScreen} />
    <Stack.Screen name="offerCode" component={OfferCodeScreen} />
    <Stack.Screen name="offersFilterStack" component={OffersFilterStackNavigator} />
    <Stack.Screen name="profileEditorStack" component={ProfileEditorStackNavigator} />
    <Stack.Screen name="pushNotificationsOnboarding" component={PushNotificationsOnboarding} />
    <Stack.Screen name="studDash" component={StudDashScreen} options={{ presentation: "fullScreenModal" }} />
    <Stack.Screen name="surveyComment" component={SurveyCommentScreen} />
    <Stack.Screen name="transferTicket" component={TransferTicketScreen} />
    <Stack.Screen name="webScreen" component={WebScreen} />
    <Stack.Screen name="imageGallery" component={ImageGalleryScreen} options={fullScreenFade} />
    <Stack.Screen
      name="imageGalleryFullscreen"
      component={ImageGalleryFullscreenScreen}
      options={fullScreenFade}
    />
  </Stack.Group>
)
