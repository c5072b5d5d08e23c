import { useEffect, useRef } from "react"
import { StyleSheet } from "react-native"
import type {
  MapMarkerProps as NativeMarkerProps,
  MarkerHandle,
  MarkerPressEvent,
} from "@/platform/map/contract"
import { DEVICE_PLATFORM } from "@/platform/device/device"
import { map } from "@/platform/map/map"
import { Dot } from "./Dot"
import {
  CALLOUT_ANCHOR_Y,
  CALLOUT_OFFSET_Y,
  MAP_MARKER_WITH_LABEL_ANCHOR_Y,
  MAP_MARKER_WITH_LABEL_CENTER_OFFSET_Y,
  MAP_MARKER_WITH_LABEL_HEIGHT,
  TEXT_BOX_MAX_WIDTH,
} from "./markerLayout"
import { Signpost } from "./Signpost"

export type MapMarkerProps = Omit<NativeMarkerProps, "onPress"> & {
  label?: string
  /** A signpost rather than a dot, whose callout shows the signpost. */
  showLabel?: boolean
  maxWidth?: number
  /** Tells markers apart that are clustered. */
  locationKey?: string
  onPress?: (event: MarkerPressEvent, locationKey?: string) => void
}

export const MapMarker = ({
  coordinate,
  label,
  showLabel = false,
  maxWidth = TEXT_BOX_MAX_WIDTH,
  locationKey,
  onPress,
  ...rest
}: MapMarkerProps) => {
  const marker = useRef<MarkerHandle>(null)
  const signpost = <Signpost label={label} maxWidth={maxWidth} />

  useEffect(() => {
    if (showLabel) marker.current?.redraw()
  }, [showLabel])

  return (
    <map.Marker
      // On iOS a marker never gets smaller: the dot would stand at the edge of the signpost's place.
      key={DEVICE_PLATFORM === "ios" ? String(showLabel) : undefined}
      ref={marker}
      accessibilityLabel={label}
      anchor={{ x: 0.5, y: showLabel ? MAP_MARKER_WITH_LABEL_ANCHOR_Y : 0.5 }}
      centerOffset={{ x: 0, y: showLabel ? MAP_MARKER_WITH_LABEL_CENTER_OFFSET_Y : 0 }}
      // A copy: the facility keeps it, and models can't be kept
      coordinate={{ latitude: coordinate.latitude, longitude: coordinate.longitude }}
      tracksViewChanges={false}
      calloutAnchor={{ x: 0.5, y: CALLOUT_ANCHOR_Y }}
      calloutOffset={{ x: 0, y: CALLOUT_OFFSET_Y }}
      onPress={(event) => {
        event.stopPropagation()
        // Android's callout reports its presses here too, without the marker's `id`
        if ((event.nativeEvent.action as string) !== "callout-press") onPress?.(event, locationKey)
      }}
      // An open callout takes the presses on its marker
      onCalloutPress={(event) => {
        const nativeEvent = { ...event.nativeEvent, id: rest.identifier, coordinate }
        onPress?.(Object.assign(event, { nativeEvent }) as unknown as MarkerPressEvent, locationKey)
      }}
      {...rest}
    >
      {showLabel ? signpost : <Dot />}
      <map.Callout tooltip alphaHitTest style={styles.callout}>
        {!showLabel && signpost}
      </map.Callout>
    </map.Marker>
  )
}

const styles = StyleSheet.create({
  callout: { width: TEXT_BOX_MAX_WIDTH, height: MAP_MARKER_WITH_LABEL_HEIGHT, alignItems: "center" },
})
