/*
 * Fills the screen with an explanation of push messages and a button that leads to the permission.
 * useEnableNotifications does the asking and then closes the screen if it is still in focus. The
 * messaging store is told on removal, not on the press, so leaving without the button counts too.
 */
import { StyleSheet } from "react-native"
import { Box, ButtonStack, Icon, SafeAreaBox } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useOverlayFocus } from "@/platform/overlayFocus/useOverlayFocus"
import { OnboardingSlideContent } from "@/screens/app-onboarding/OnboardingSlideContent"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import { useLeave } from "@/utils/navigation/useLeave"
import notificationGroup from "../../../../assets/images/app-onboarding/notification-group.png"
import { useEnableNotifications } from "./useEnableNotifications"

/**
 * Half of it is the corner radius: 64 wide with a radius of 32 gives a circle.
 */
const BADGE_SIZE = 64

const styles = StyleSheet.create({
  badge: {
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
    boxShadow: "0 2px 8px rgba(0, 0, 0, 0.1)",
  },
})

/** Explains push messages before the system asks for the permission. */
export const PushNotificationsOnboarding = () => {
  const { messagingService } = useStores()
  const enable = useEnableNotifications()
  // These props go on the outermost box so that they cover the whole page, buttons included.
  const dialog = useOverlayFocus(useLeave())

  // Keep the order: whatever reacts to shouldSetupMessaging then finds that
  // handlePermissionRequestOnEnter has already been called.
  useNavigationEvents("remove", () => {
    messagingService.handlePermissionRequestOnEnter()
    messagingService.setProp("shouldSetupMessaging", true)
  })

  // The box already pads the bottom edge, so the button stack is told not to extend to it.
  return (
    <SafeAreaBox
      {...dialog}
      aria-label={translate("push-notifications-onboarding.title")}
      flex={1}
      edges={["top", "right", "bottom", "left"]}
      backgroundColor="appOnboardingBackground"
    >
      <Box flex={1} marginTop="containerPaddingLg" marginBottom="contentMarginLg">
        <OnboardingSlideContent
          imageSrc={notificationGroup}
          titleTx="push-notifications-onboarding.title"
          descriptionTx="push-notifications-onboarding.description"
        />
      </Box>
      <Box
        alignSelf="center"
        alignItems="center"
        justifyContent="center"
        marginBottom="contentMarginLg"
        backgroundColor="background"
        style={styles.badge}
      >
        <Icon solid name="bell-alert" color="accentPrimary" />
      </Box>
      <ButtonStack
        backgroundColor="appOnboardingBackground"
        removeSeparator
        extendsToBottomEdge={false}
        primaryCta={{ tx: "push-notifications-onboarding.button-text", onPress: enable }}
      />
    </SafeAreaBox>
  )
}
