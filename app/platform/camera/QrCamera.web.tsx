/*
 * Shows the camera in a video element and has QR codes read from it. `useCameraStream` fills the
 * element through the ref, from which `useQrReader` takes its frames.
 */
import type { CSSProperties } from "react"
import { View } from "react-native"
import type { QrCameraProps } from "./contract"
import { useCameraStream } from "./useCameraStream"
import { useQrReader } from "./useQrReader"

const fill: CSSProperties = { width: "100%", height: "100%", objectFit: "cover" }
/**
 * Flips only what is seen: frames drawn from the element stay unmirrored.
 */
const mirrored: CSSProperties = { ...fill, transform: "scaleX(-1)" }

export const QrCamera = ({ front, onScanned, onReady, onError, style }: QrCameraProps) => {
  const video = useCameraStream({ front, onReady: () => onReady([]), onError })
  useQrReader(video, onScanned)

  return (
    <View style={style}>
      <video ref={video} autoPlay muted playsInline aria-hidden style={front ? mirrored : fill} />
    </View>
  )
}
