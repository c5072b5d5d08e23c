import type { StyleProp, ViewStyle } from "react-native"
import type { Unsubscribe } from "../Unsubscribe"

export type CameraPermission = {
  granted: boolean
  /** Whether asking could still change the answer; else only the settings can. */
  canAskAgain: boolean
  status: "granted" | "denied" | "undetermined"
}

export type CameraPermissions = {
  read(): Promise<CameraPermission>
  request(): Promise<CameraPermission>
  /** Tells that the answer may have changed while the app was in front. */
  onChange(listener: () => void): Unsubscribe
}

export type ScanResult = { data: string }

export type QrCameraProps = {
  front: boolean
  /** The preview's long side and short side, as "4:3". */
  ratio: string
  /** Gets each QR code read. Nothing is read while it is missing. */
  onScanned?: (result: ScanResult) => void
  /** Gets the ratios the preview could have; none where the preview fills whatever it is given. */
  onReady: (supportedRatios: string[]) => void
  onError: (error: unknown) => void
  style?: StyleProp<ViewStyle>
}
