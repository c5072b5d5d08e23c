import { useState } from "react"
import type { ViewStyle } from "react-native"
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated"
import { scheduleOnRN } from "react-native-worklets"

/** Browsers go on drawing what is transparent, with all that moves in it. Phones don't, and know no such style. */
const undrawn = { visibility: "hidden" } as ViewStyle

/** Switches between a list and a map with a cross-fade. */
export const useMapToggle = (onToggle?: (mapVisible: boolean) => void) => {
  const [state, setState] = useState({
    mapVisible: false,
    mapIsAnimating: false,
    beenInteractiveWith: false,
  })
  /** From 1, the list, to 0, the map. */
  const mapToggleProgress = useSharedValue(1)
  const listStyle = useAnimatedStyle(() => ({ opacity: mapToggleProgress.value }))
  const mapStyle = useAnimatedStyle(() => ({ opacity: 1 - mapToggleProgress.value }))

  const endAnimation = () => setState((latest) => ({ ...latest, mapIsAnimating: false }))
  const toggleMap = () => {
    const mapVisible = !state.mapVisible
    setState({ mapVisible, mapIsAnimating: true, beenInteractiveWith: true })
    mapToggleProgress.set(
      withTiming(mapVisible ? 0 : 1, undefined, (isFinished) => {
        "worklet"
        if (isFinished) scheduleOnRN(endAnimation)
      }),
    )
    onToggle?.(mapVisible)
  }

  const { mapVisible, mapIsAnimating } = state
  return {
    ...state,
    listStyle: [listStyle, mapVisible && !mapIsAnimating && undrawn],
    mapStyle: [mapStyle, !mapVisible && !mapIsAnimating && undrawn],
    toggleMap,
  }
}
