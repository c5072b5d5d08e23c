import { type CameraRatio, CameraView } from "expo-camera"
import { DEVICE_PLATFORM } from "../device/device"
import type { QrCameraProps } from "./contract"

const qrOnly = { barcodeTypes: ["qr" as const] }
/** The iPhone's preview fills its view, whatever the ratio. */
const RATIOS = DEVICE_PLATFORM === "android" ? ["4:3", "16:9"] : []

export const QrCamera = ({ front, ratio, onScanned, onReady, onError, style }: QrCameraProps) => (
  <CameraView
    style={style}
    facing={front ? "front" : "back"}
    ratio={ratio as CameraRatio}
    barcodeScannerSettings={qrOnly}
    // Always there: Android starts its camera anew whenever the library begins or stops reading.
    onBarcodeScanned={({ data }) => onScanned?.({ data })}
    onCameraReady={() => onReady(RATIOS)}
    onMountError={({ message }) => onError(new Error(message))}
  />
)
