import {
  Children,
  forwardRef,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useImperativeHandle,
  useRef,
} from "react"
import { Image, type ImageSourcePropType } from "react-native"
import { Callout, type MapCalloutProps, type MapMarker, type MapMarkerProps, Marker } from "react-native-maps"
import type { MarkerHandle } from "./contract"

const isCallout = (child: ReactNode): child is ReactElement<MapCalloutProps> =>
  isValidElement(child) && child.type === Callout

/** Apple's maps no longer load a marker's `image`, but draw what stands in it. */
export const DrawnMarker = forwardRef<MarkerHandle, MapMarkerProps>(({ image, children, ...rest }, ref) => {
  const marker = useRef<MapMarker>(null)
  useImperativeHandle(ref, () => ({ redraw: () => marker.current?.redraw() }), [])
  const callout = Children.toArray(children).find(isCallout)

  return (
    <Marker
      {...rest}
      ref={marker}
      // VoiceOver names a marker by its title alone
      title={rest.accessibilityLabel}
      // An empty callout would stay open unseen, and take the presses around it
      onSelect={() => {
        if (!callout?.props.children) marker.current?.hideCallout()
      }}
    >
      {image !== undefined && <Image source={image as ImageSourcePropType} />}
      {children}
      {/* Without one, the title would open in a bubble */}
      {!callout && <Callout tooltip />}
    </Marker>
  )
})
DrawnMarker.displayName = "DrawnMarker"
