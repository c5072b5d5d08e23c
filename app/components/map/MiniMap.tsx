import { memo, type ReactNode } from "react"
import type { StyleProp, ViewStyle } from "react-native"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import type { Region } from "@/platform/map/contract"
import { spacing, WINDOW_WIDTH } from "@/theme/ThemeIndex"
import { MapView } from "./MapView"

const HEIGHT = 203

/** Keeps the label of a marker at the middle within the map. */
export const MAP_MARKER_LABEL_MAX_WIDTH =
  WINDOW_WIDTH - 2 * (spacing.screenPadding + spacing.containerPaddingMd)

type Props = Omit<PressableProps, "children" | "style"> & {
  region: Region
  /** The map's own, not that of the pressable around it. */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A still picture of a place, which can be pressed as a whole. */
export const MiniMap = memo(({ region, style, children, ...rest }: Props) => (
  <Pressable borderRadius="s" overflow="hidden" {...rest}>
    <MapView
      region={region}
      initialRegion={region}
      cacheEnabled
      liteMode
      pitchEnabled={false}
      scrollEnabled={false}
      zoomEnabled={false}
      moveOnMarkerPress={false}
      pointerEvents="none"
      extendsToBottomEdge={false}
      style={[{ height: HEIGHT }, style]}
    >
      {children}
    </MapView>
  </Pressable>
))
MiniMap.displayName = "MiniMap"
