/*
 * Draws a Leaflet map into a `div` and offers it to the app with the properties and handle of the
 * phones' map. `useLeafletMap` gets the container and yields `ready` or a fault; settings, events
 * and the handle are all given that same `ready`. Children mount only once it is there, because
 * markers and shapes take the map from the context and throw without one.
 */
import { forwardRef, useImperativeHandle, useRef } from "react"
import { ActivityIndicator, StyleSheet, Text, View } from "react-native"
import { translate } from "@/i18n/I18nIndex"
import { colors, spacing } from "@/theme/ThemeIndex"
import { faultTexts } from "../../codeLoading/faultTexts"
import type { MapHandle, MapViewProps } from "../contract"
import { createHandle } from "./createHandle"
import { LeafletContext } from "./LeafletContext"
import { useLeafletMap } from "./useLeafletMap"
import { useMapEvents } from "./useMapEvents"
import { useMapSettings } from "./useMapSettings"
import { NO_PADDING } from "./view"

/** A map of streets, and of coasts and borders alone where no server gives it more. */
export const MapSurface = forwardRef<MapHandle | null, MapViewProps>((props, ref) => {
  const { style, pointerEvents, loadingEnabled, accessibilityLabel, children } = props
  const container = useRef<HTMLDivElement>(null)
  const covered = useRef(NO_PADDING)
  // Written at each render, so that the handle, which is made once for a map, reads the newest
  // padding at each call without being made anew.
  covered.current = props.mapPadding ?? NO_PADDING
  const { ready, fault } = useLeafletMap(container, props)

  useMapSettings(ready, props)
  useMapEvents(ready, props, covered)
  // Until the map is ready the ref holds no handle, so callers must allow for null.
  useImperativeHandle<MapHandle | null, MapHandle | null>(
    ref,
    () => ready && createHandle(ready, () => covered.current),
    [ready],
  )

  // A fault hides the spinner, and a ready map hides both. `inert` goes with `pointerEvents`,
  // which by itself would still let the keyboard focus into the map.
  return (
    <View style={[styles.water, style]} pointerEvents={pointerEvents}>
      <div
        ref={container}
        role="region"
        aria-label={accessibilityLabel}
        inert={pointerEvents === "none"}
        style={{ height: "100%" }}
      />
      {fault && !ready && (
        <Text role="status" style={styles.fault}>
          {translate(faultTexts[fault])}
        </Text>
      )}
      {!fault && !ready && loadingEnabled && (
        <ActivityIndicator
          aria-label={translate("accessibility.loading")}
          color={colors.icon}
          style={[StyleSheet.absoluteFill, styles.loading]}
        />
      )}
      {ready && <LeafletContext.Provider value={ready}>{children}</LeafletContext.Provider>}
    </View>
  )
})
MapSurface.displayName = "MapSurface"

const styles = StyleSheet.create({
  water: { backgroundColor: "#C9E4E4", overflow: "hidden" },
  fault: {
    position: "absolute",
    top: "30%",
    left: 0,
    right: 0,
    paddingHorizontal: spacing.screenPadding,
    color: colors.textPrimary,
    fontFamily: "RobotoFlex-Body",
    fontSize: 14,
    textAlign: "center",
  },
  loading: { alignItems: "center", justifyContent: "center" },
})
