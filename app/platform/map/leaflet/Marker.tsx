/*
 * Draws a marker's React content through a portal into an element that `useLeafletMarker`
 * provides. The hook also tells whether the marker is selected, which travels by context to a
 * callout among the children, and gives the `press` that the keyboard uses. With a press handler
 * or a label the marker becomes a focusable button; otherwise it has no role and no place in the
 * tab order.
 */
import { forwardRef, type KeyboardEvent, useImperativeHandle, useMemo } from "react"
import { createPortal } from "react-dom"
import { Image, type ImageSourcePropType, StyleSheet, View } from "react-native"
import type { MapMarkerProps, MarkerHandle } from "../contract"
import { MarkerContext } from "./MarkerContext"
import { useLeafletMarker } from "./useLeafletMarker"

const CENTRE_OF_FOOT = { x: 0.5, y: 1 }
const TOP = { x: 0.5, y: 0 }
/**
 * The least width and height of the area that takes presses: a picture 20 wide gets 44, one 60
 * wide keeps 60.
 */
const MIN_TOUCH_SIZE = 44

/** A marker whose content is drawn by React, so that it can be a button with a name and a focus ring. */
export const Marker = forwardRef<MarkerHandle, MapMarkerProps>((props, ref) => {
  const { anchor = CENTRE_OF_FOOT, calloutAnchor = TOP, image, style, accessibilityLabel, children } = props
  const { element, isSelected, press } = useLeafletMarker(props)
  const isControl = Boolean(props.onPress || accessibilityLabel)
  // React draws each change by itself
  useImperativeHandle(ref, () => ({ redraw: () => {} }), [])

  // Taken apart into numbers, so that a new anchor object with equal values doesn't render the
  // callout again.
  const { x, y } = calloutAnchor
  const context = useMemo(() => ({ isSelected, calloutAnchor: { x, y } }), [isSelected, x, y])

  const onKeyDown = (event: KeyboardEvent) => {
    // A key held down repeats its event, and only the first one may press.
    if (event.repeat || (event.key !== "Enter" && event.key !== " ")) return
    // Keeps the space bar from scrolling the page, and the next line keeps the key from handlers
    // further out.
    event.preventDefault()
    event.stopPropagation()
    press()
  }

  // The shift puts the anchor on the element's origin: the default of 0.5 and 1 gives -50% and
  // -100%, so the middle of the foot stands on the spot.
  return createPortal(
    <MarkerContext.Provider value={context}>
      <View
        role={isControl ? "button" : undefined}
        tabIndex={isControl ? 0 : undefined}
        aria-label={accessibilityLabel}
        {...(isControl && { onKeyDown })}
        style={[
          styles.marker,
          StyleSheet.flatten(style),
          { transform: `translate(${-100 * anchor.x}%, ${-100 * anchor.y}%)` },
        ]}
      >
        {isControl && <View style={styles.touchArea} />}
        {image && <Image source={image as ImageSourcePropType} />}
        {children}
      </View>
    </MarkerContext.Provider>,
    element,
  )
})
Marker.displayName = "Marker"

const styles = StyleSheet.create({
  marker: { position: "absolute", width: "max-content" as never },
  touchArea: {
    position: "absolute",
    left: "50%",
    top: "50%",
    width: "100%",
    height: "100%",
    minWidth: MIN_TOUCH_SIZE,
    minHeight: MIN_TOUCH_SIZE,
    transform: "translate(-50%, -50%)",
  },
})
