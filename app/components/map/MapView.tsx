import { forwardRef } from "react"
import { useTabBarContext } from "@/hooks/useTabBarContext"
import { translate } from "@/i18n/I18nIndex"
import type { MapHandle, MapViewProps as MapSurfaceProps } from "@/platform/map/contract"
import { map, QUIET_MAP_TYPE } from "@/platform/map/map"
import { MAP_WITHIN_TAB_BAR_PADDING } from "@/theme/ThemeIndex"
import { mapStyle } from "./mapStyle"

export type MapViewProps = MapSurfaceProps & {
  /** Whether the bottom tab bar, where there is one, lies over the map. */
  extendsToBottomEdge?: boolean
}

/** The app's one map: a quiet ground for markers, without controls of its own. */
export const MapView = forwardRef<MapHandle, MapViewProps>(({ extendsToBottomEdge = true, ...rest }, ref) => {
  const { isWithinTabBar } = useTabBarContext()
  return (
    <map.MapSurface
      ref={ref}
      accessibilityLabel={translate("accessibility.map")}
      customMapStyle={mapStyle}
      loadingEnabled
      moveOnMarkerPress={false}
      pitchEnabled={false}
      showsCompass={false}
      showsScale={false}
      toolbarEnabled={false}
      zoomControlEnabled={false}
      showsPointsOfInterests={false}
      mapType={QUIET_MAP_TYPE}
      userInterfaceStyle="light"
      mapPadding={extendsToBottomEdge && isWithinTabBar ? MAP_WITHIN_TAB_BAR_PADDING : undefined}
      {...rest}
    />
  )
})
MapView.displayName = "MapView"
