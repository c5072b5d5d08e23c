/*
 * Keeps a pressed pin visible while its sheet covers the lower part of the map. `showPin`
 * remembers the pin and moves the camera, and the effect centers on the pin again once the sheet
 * starts to close. `shownPin` links the two and tells a late answer from the map that it is out of
 * date.
 */
import { useEffect, useRef } from "react"
import { MAP_MARKER_WITH_LABEL_HEIGHT } from "@/components/map/marker/markerLayout"
import type { LatLng, MapHandle } from "@/platform/map/contract"
import { timings } from "@/theme/ThemeIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { useSheetHeights } from "../map-sheet/useSheetHeights"

/** Moves a pressed pin into the strip of the map above the sheet that it opens, and back as the sheet closes. */
export const usePinCamera = (mapStripHeight: number, sheetWillDismiss: boolean) => {
  const ref = useRef<MapHandle>(null)
  const shownPin = useRef<LatLng | null>(null)
  // How far the center of the map has to lie below the pin. With a peek height of 400 and a marker
  // height of 60 it is (400 - 60) / 2 = 170.
  const pinOffset = (useSheetHeights(mapStripHeight).peek - MAP_MARKER_WITH_LABEL_HEIGHT) / 2

  const centerOnCoordinate = (center: LatLng, timing: keyof typeof timings = "hypersonic") =>
    ref.current?.animateCamera({ center }, { duration: timings[timing] })

  // The offset is in points on the screen, so the pin is turned into a point, moved, and turned
  // back into a coordinate. Both steps wait for the map. If either gives nothing, the error is
  // logged and the camera stays.
  const zoomToPin = async (pin: LatLng) => {
    try {
      const point = await ref.current?.pointForCoordinate(pin)
      if (!point) throw new Error("Could not get point for coordinate")
      const center = await ref.current?.coordinateForPoint({ x: point.x, y: point.y + pinOffset })
      if (!center) throw new Error("Could not get coordinate for point")
      // Another pin may have been pressed meanwhile, or the sheet closed.
      if (shownPin.current === pin) centerOnCoordinate(center)
    } catch (error) {
      logger.error(error)
    }
  }

  // Forgetting the pin also stops a `zoomToPin` that is still waiting from moving the camera after
  // the sheet has begun to close.
  useEffect(() => {
    if (!sheetWillDismiss || !shownPin.current) return
    centerOnCoordinate(shownPin.current, "quick")
    shownPin.current = null
  }, [sheetWillDismiss])

  const showPin = ({ latitude, longitude }: LatLng) => {
    if (pinOffset === 0) return
    // A new object for each press: `zoomToPin` compares by identity, so even for the same pin
    // pressed twice only the latest press moves the camera.
    const pin = { latitude, longitude }
    shownPin.current = pin
    void zoomToPin(pin)
  }

  return { ref, showPin }
}
