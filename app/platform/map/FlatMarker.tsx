import { forwardRef, type Ref } from "react"
import { type MapMarker, type MapMarkerProps, Marker } from "react-native-maps"
import type { MarkerHandle } from "./contract"

/**
 * A marker without a z-index. React Native sorts views by it, so that a new marker would get the place of another one,
 * which Android's map then loses track of and never takes away.
 */
export const FlatMarker = forwardRef<MarkerHandle, MapMarkerProps>(({ zIndex, style, ...rest }, ref) => (
  <Marker {...rest} ref={ref as Ref<MapMarker>} style={[style, { zIndex: 0 }]} />
))
FlatMarker.displayName = "FlatMarker"
