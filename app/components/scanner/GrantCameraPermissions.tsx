/*
 * Takes the viewfinder's place while the camera may not be used, with an explanation and a button.
 * The button either asks for the permission again or leads to the settings, depending on the
 * permission it is given. No answer is kept here: the holder owns the permission and stops
 * rendering this once it is granted.
 */
import { Box } from "@/components/box/Box"
import { Icon } from "@/components/icon/Icon"
import { AnimatedPressable } from "@/components/pressable/AnimatedPressable"
import { Text } from "@/components/text/Text"
import { openPermissionSettings } from "@/hooks/permission/openPermissionSettings"
import { useFeedback } from "@/hooks/useFeedback"
import type { CameraPermission } from "@/platform/camera/contract"
import { borderRadii } from "@/theme/ThemeIndex"
import { QR_VIEWFINDER_BORDER_RADIUS, QR_VIEWFINDER_SIZE } from "./scannerLayout"

/**
 * `onRequestPermission` runs only while the system can still ask; the way to the settings is
 * handled here.
 */
type GrantCameraPermissionsProps = { permission: CameraPermission; onRequestPermission: () => void }

export const GrantCameraPermissions = ({ permission, onRequestPermission }: GrantCameraPermissionsProps) => {
  // The handlers drive the `feedback` style, so both have to go on the same pressable.
  const { feedback, ...pressHandlers } = useFeedback()
  // The button's label and action must follow this flag together. Once it is false the system
  // shows no further prompt, so a request would change nothing and only the settings can.
  const { canAskAgain } = permission
  return (
    <Box
      alignSelf="center"
      alignItems="center"
      justifyContent="center"
      marginTop="contentMarginLg"
      width={QR_VIEWFINDER_SIZE}
      height={QR_VIEWFINDER_SIZE}
      backgroundColor="qrScannerGrantCameraPermissionsBackground"
      style={{ borderRadius: QR_VIEWFINDER_BORDER_RADIUS }}
    >
      <Icon name="video-camera-slash" size={48} marginBottom="relatedContentMargin" />
      <Text
        role="status"
        variant="bodyMdTemp"
        color="textAlert"
        textAlign="center"
        marginHorizontal="containerPaddingSm"
        marginBottom="relatedContentMarginLg"
        tx="ticket-scanner.grant-camera-permission.information"
      />
      <AnimatedPressable
        width={168}
        paddingVertical="containerPaddingSm"
        borderWidth={1}
        borderColor="qrScannerGrantCameraPermissionsButtonBorder"
        backgroundColor="qrScannerGrantCameraPermissionsButtonBackground"
        hitSlop={{ top: 5, bottom: 5 }}
        style={[{ borderRadius: borderRadii.xs }, feedback]}
        {...pressHandlers}
        onPress={canAskAgain ? onRequestPermission : () => openPermissionSettings("camera")}
      >
        <Text
          variant="bodySm"
          color="textPrimary"
          textAlign="center"
          tx={canAskAgain ? "ticket-scanner.grant-camera-permission.button-text" : "button.go-to-settings"}
        />
      </AnimatedPressable>
    </Box>
  )
}
