/*
 * Draws a group as a circle with its marker count, sized by markerStyle. The memo at the end
 * compares only count and coordinate, so a change in another prop alone does not redraw it.
 * Handlers passed in must therefore read changing values through refs, as ClusteredMapView does.
 */
import { memo } from "react"
import { Box } from "@/components/box/Box"
import { Text } from "@/components/text/Text"
import { translate } from "@/i18n/I18nIndex"
import type { MapMarkerProps } from "@/platform/map/contract"
import { map } from "@/platform/map/map"
import { markerStyle } from "./markerStyle"

const CENTRE = { x: 0.5, y: 0.5 }
const BORDER_WIDTH = 2

export type ClusteredMarkerProps = MapMarkerProps & { entityCount: number }

const ClusteredMarkerBase = ({ entityCount, ...rest }: ClusteredMarkerProps) => {
  // A count of 12 gives diameter 42, font size 16 and a style zIndex of 13, above that of smaller
  // groups. Font scaling is off because the circle does not grow with the text.
  const { diameter, fontSize } = markerStyle(entityCount)
  return (
    <map.Marker
      anchor={CENTRE}
      tracksViewChanges={false}
      accessibilityLabel={translate("accessibility.place-count", { count: entityCount })}
      style={{ zIndex: entityCount + 1 }}
      {...rest}
    >
      <Box
        width={diameter}
        height={diameter}
        borderWidth={BORDER_WIDTH}
        borderColor="mapMarkerBorder"
        backgroundColor="mapMarkerBackground"
        alignItems="center"
        justifyContent="center"
        style={{ borderRadius: diameter / 2 }}
      >
        <Text
          variant="bodySm"
          color="mapMarkerLabel"
          allowFontScaling={false}
          text={String(entityCount)}
          style={{ fontSize, lineHeight: 18 }}
        />
      </Box>
    </map.Marker>
  )
}

/** The count marker of a group. Its press handler is new at each draw, but does the same. */
export const ClusteredMarker = memo(
  ClusteredMarkerBase,
  (before, after) =>
    before.entityCount === after.entityCount &&
    before.coordinate.latitude === after.coordinate.latitude &&
    before.coordinate.longitude === after.coordinate.longitude,
)
