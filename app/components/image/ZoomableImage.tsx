/*
 * Shows one image that can be zoomed and moved within a frame that cuts off what sticks out.
 * `useZoom` owns the scale and the offset: touch reaches them through the gesture detector, and
 * other input through `steps`, which `useZoomInput` gets together with the frame's ref. Both ways
 * change the same shared values, so the one animated style follows either.
 */
import { useRef } from "react"
import { type DimensionValue, View } from "react-native"
import { GestureDetector } from "react-native-gesture-handler"
import Animated from "react-native-reanimated"
import { translate } from "@/i18n/I18nIndex"
import { useZoomInput } from "@/platform/zoomInput/useZoomInput"
import { useZoom } from "./useZoom"

type ZoomableImageProps = { uri: string; width: DimensionValue; height: DimensionValue }

export const ZoomableImage = ({ uri, width, height }: ZoomableImageProps) => {
  const { gesture, zoomed, isPanEnabled, steps } = useZoom()
  const view = useRef<View>(null)
  useZoomInput(view, steps)

  return (
    // Until there is something to look around in, swipes belong to the gallery's pager.
    <GestureDetector gesture={gesture} touchAction={isPanEnabled ? "none" : "pan-x"}>
      <View
        ref={view}
        role="img"
        aria-label={translate("accessibility.image")}
        tabIndex={0}
        style={{ width, height, overflow: "hidden" }}
      >
        <Animated.Image
          source={{ uri }}
          resizeMode="contain"
          style={[{ width: "100%", height: "100%" }, zoomed]}
        />
      </View>
    </GestureDetector>
  )
}
