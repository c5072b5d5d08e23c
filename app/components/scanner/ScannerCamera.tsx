/*
 * Shows the camera with the shade drawn over it. The picture starts as 4:3 at full width; once the
 * camera is ready and reports its ratios, `choosePreview` picks one, and the new width and offset
 * go back into the camera's style.
 */
import { useState } from "react"
import { StyleSheet, useWindowDimensions, View } from "react-native"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import type { ScanResult } from "@/platform/camera/contract"
import { QrCamera } from "@/platform/camera/QrCamera"
import { logger } from "@/utils/logger/LoggerIndex"
import { choosePreview } from "./choosePreview"
import { ScannerShade } from "./ScannerShade"
import type { DrawingColor } from "./useQrScannerColors"

/**
 * A picture wider than the window moves left by half the excess to stay centred: 405 in a window
 * of 360 gives an offset of 22.5.
 */
type Preview = { ratio: string; width: number | "100%"; horizontalOffset: number }

type ScannerCameraProps = {
  front: boolean
  onScanned?: (result: ScanResult) => void
  shadeColor: DrawingColor
}

/** The camera's picture between the device's top and bottom bars, clear in the viewfinder and dimmed around it. */
export const ScannerCamera = ({ front, onScanned, shadeColor }: ScannerCameraProps) => {
  const { top, bottom } = useSafeAreaInsets()
  const { width, height } = useWindowDimensions()
  const [preview, setPreview] = useState<Preview>({ ratio: "4:3", width: "100%", horizontalOffset: 0 })

  const fitPreview = (supportedRatios: string[]) => {
    // Without any reported ratio there is nothing to choose from, so the starting preview stays.
    if (supportedRatios.length === 0) return
    setPreview(choosePreview(supportedRatios, { width, height }))
  }

  // The outer view ends at the insets and clips, while the camera reaches past it by the same
  // insets. The picture thus keeps the full window height that `choosePreview` reckons with.
  return (
    <View style={[styles.window, { top, bottom }]}>
      <QrCamera
        front={front}
        ratio={preview.ratio}
        onScanned={onScanned}
        onReady={fitPreview}
        onError={(error) => logger.error(error, "The scanner's camera failed to start")}
        style={{
          position: "absolute",
          top: -top,
          bottom: -bottom,
          left: -preview.horizontalOffset,
          width: preview.width,
        }}
      />
      <ScannerShade color={shadeColor} />
    </View>
  )
}

const styles = StyleSheet.create({
  window: { position: "absolute", left: 0, right: 0, overflow: "hidden" },
})
