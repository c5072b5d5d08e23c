/*
 * Puts the scanning screen together: the camera at the back and, above it, a header with what the
 * permission calls for. An unknown permission shows a spinner, a granted one the viewfinder, a
 * refused one the notice with its button. Codes go out through `onScanned`, and the holder answers
 * by setting `variant` and `loading`, which choose the header's text and the colours.
 */
import { useIsFocused } from "@react-navigation/native"
import { AnimatedBox, type AnimatedBoxProps } from "@/components/box/AnimatedBox"
import { Box } from "@/components/box/Box"
import { SafeAreaBox } from "@/components/screen/SafeAreaBox"
import { Spinner } from "@/components/spinner/Spinner"
import { usePermission } from "@/hooks/permission/usePermission"
import { cameraPermissions } from "@/platform/camera/cameraPermissions"
import type { ScanResult } from "@/platform/camera/contract"
import { GrantCameraPermissions } from "./GrantCameraPermissions"
import { QrScannerHeader, type QrScannerHeaderProps } from "./QrScannerHeader"
import { ScannerCamera } from "./ScannerCamera"
import { type ScannerVariant, useQrScannerColors } from "./useQrScannerColors"
import { Viewfinder } from "./Viewfinder"

const getHeaderTx = (variant: ScannerVariant, loading: boolean) => {
  // Checked first, so an idle scanner keeps its starting text even while `loading` is true.
  if (variant === "idle") return "qr-scanner.header-text.start-scanning"
  return loading ? "qr-scanner.header-text.loading" : "qr-scanner.header-text.continue-scanning"
}

export type QrScannerProps = Omit<AnimatedBoxProps, "children"> & {
  /** Gets each code read; pass none to pause scanning. */
  onScanned?: (result: ScanResult) => void
  /** The outcome of the last scan. */
  variant?: ScannerVariant
  /**
   * Adds a spinner below the viewfinder but doesn't pause scanning; for that, the holder leaves
   * out `onScanned`.
   */
  loading?: boolean
  front?: boolean
  /**
   * Spread after the scanner's own text and colour, so it can replace both.
   */
  headerProps?: QrScannerHeaderProps
}

export const QrScanner = ({
  onScanned,
  variant = "idle",
  loading = false,
  front = false,
  headerProps,
  style,
  ...rest
}: QrScannerProps) => {
  // A screen beneath another one stays mounted, so without this check the camera would keep
  // running there.
  const isFocused = useIsFocused()
  // Empty until the first answer is in, which is why the branches below tell a missing permission
  // from one that isn't granted.
  const { permission, request } = usePermission(cameraPermissions, { asksAtOnce: true })
  // The backdrop's colour is needed in two forms: as a style for the box and as props for the
  // shade over the camera.
  const { backdropStyle, backdropProps, viewfinderProps } = useQrScannerColors(variant)

  return (
    <AnimatedBox {...rest} style={[backdropStyle, style]}>
      {permission?.granted && isFocused && (
        <ScannerCamera front={front} onScanned={onScanned} shadeColor={backdropProps} />
      )}
      <SafeAreaBox flex={1}>
        <QrScannerHeader
          headerTx={getHeaderTx(variant, loading)}
          textColor={variant === "error" ? "textPrimary" : "textLight"}
          {...headerProps}
        />
        {permission?.granted && (
          <Box alignItems="center" marginTop="contentMarginMd">
            <Viewfinder color={viewfinderProps} />
            {loading && <Spinner size="large" color="qrScannerSpinner" marginTop="contentMarginXxl" />}
          </Box>
        )}
        {permission && !permission.granted && (
          <GrantCameraPermissions permission={permission} onRequestPermission={request} />
        )}
        {!permission && <Spinner size="large" color="qrScannerSpinner" flex={1} />}
      </SafeAreaBox>
    </AnimatedBox>
  )
}
