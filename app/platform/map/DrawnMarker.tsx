import { forwardRef, type Ref } from "react"
import { Image, type ImageSourcePropType } from "react-native"
import { type MapMarker, type MapMarkerProps, Marker } from "react-native-maps"
import type { MarkerHandle } from "./contract"

/** Apple's maps no longer load a marker's `image`, but draw what stands in it. */
export const DrawnMarker = forwardRef<MarkerHandle, MapMarkerProps>(({ image, children, ...rest }, ref) => (
  <Marker ref={ref as Ref<MapMarker>} {...rest}>
    {image !== undefined && <Image source={image as ImageSourcePropType} />}
    {children}
  </Marker>
))
DrawnMarker.displayName = "DrawnMarker"
