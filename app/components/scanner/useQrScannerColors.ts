/*
 * Turns a scanner variant into animated colours for the backdrop and the viewfinder. The variant
 * picks two theme colours, and each goes through its own blend, which runs from the last colour
 * fully reached to the new target. The results come out as a view style and as fill props for
 * drawings, so a change of variant animates both kinds alike.
 */
import {
  interpolateColor,
  useAnimatedProps,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from "react-native-reanimated"
import { fillAdapter } from "@/platform/drawing/fillAdapter"
import { type ReColor, useTheme } from "@/theme/ThemeIndex"

const BLEND_DURATION = 250

export type ScannerVariant = "idle" | "success" | "failure" | "error"

type VariantColors = { backdrop: ReColor; viewfinder: ReColor }

const variantColors: Record<ScannerVariant, VariantColors> = {
  idle: { backdrop: "qrScannerBackdrop", viewfinder: "qrScannerViewfinder" },
  success: { backdrop: "qrScannerSuccessBackdrop", viewfinder: "qrScannerSuccessViewfinder" },
  failure: { backdrop: "qrScannerFailureBackdrop", viewfinder: "qrScannerFailureViewfinder" },
  error: { backdrop: "qrScannerErrorBackdrop", viewfinder: "qrScannerErrorViewfinder" },
}

/** Follows a colour by blending. A new target in the middle of a blend keeps the progress reached. */
const useBlendedColor = (idle: string, target: string) => {
  const start = useSharedValue(idle)
  const progress = useSharedValue(0)

  useAnimatedReaction(
    () => target,
    () => {
      // Back at the starting colour there is nothing to blend: the progress drops to 0 at once,
      // which also cancels a running blend.
      if (target === start.value) {
        progress.value = 0
        return
      }
      progress.value = withTiming(1, { duration: BLEND_DURATION }, (isFinished) => {
        // A cancelled blend must not move the start, since its target was never reached. After a
        // finished one, start takes the target and progress returns to 0, which shows the same
        // colour.
        if (!isFinished) return
        start.value = target
        progress.value = 0
      })
    },
    [target],
  )
  return useDerivedValue(() => interpolateColor(progress.value, [0, 1], [start.value, target]), [target])
}

export const useQrScannerColors = (variant: ScannerVariant) => {
  const { colors } = useTheme()
  // A variant unknown at run time is drawn as idle.
  const { backdrop, viewfinder } = variantColors[variant] ?? variantColors.idle
  const backdropColor = useBlendedColor(colors.qrScannerBackdrop, colors[backdrop])
  const viewfinderColor = useBlendedColor(colors.qrScannerViewfinder, colors[viewfinder])

  return {
    backdropStyle: useAnimatedStyle(() => ({ backgroundColor: backdropColor.value })),
    /** The same colour for drawings. */
    backdropProps: useAnimatedProps(() => ({ fill: backdropColor.value }), null, fillAdapter),
    viewfinderProps: useAnimatedProps(() => ({ fill: viewfinderColor.value }), null, fillAdapter),
  }
}

export type DrawingColor = ReturnType<typeof useQrScannerColors>["viewfinderProps"]
