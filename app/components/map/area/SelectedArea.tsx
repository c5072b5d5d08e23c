/*
 * Draws one area as a filled polygon in the theme's colours. Props from the caller come last and
 * can change its look, but their type leaves out the coordinates and id.
 */
import type { MapPolygonProps } from "@/platform/map/contract"
import { map } from "@/platform/map/map"
import { useTheme } from "@/theme/ThemeIndex"
import type { Area } from "./Area"

export type SelectedAreaProps = Omit<MapPolygonProps, "coordinates" | "id"> & { area: Area; id: number }

export const SelectedArea = ({ area, id, ...rest }: SelectedAreaProps) => {
  const { colors } = useTheme()
  return (
    <map.Polygon
      id={String(id)}
      coordinates={area}
      strokeColor={colors.mapAreaSelectPolygonStroke}
      strokeWidth={2}
      fillColor={colors.mapAreaSelectPolygonFill}
      {...rest}
    />
  )
}
