/*
 * Holds a list of drawn areas as a form value and shows each as a polygon with a delete marker. A
 * stroke from DrawingCanvas is converted from screen points to coordinates by the map handle,
 * closed and added to the list. Adding and deleting both go through change, which updates the form
 * before it tells the caller. The value is null, not an empty list, once the last area is gone.
 */
import { Fragment, useRef } from "react"
import { StyleSheet } from "react-native"
import { type RegisterOptions, useController } from "react-hook-form"
import { Box, type BoxProps } from "@/components/box/Box"
import { translate } from "@/i18n/I18nIndex"
import type { EdgePadding, MapHandle, Point } from "@/platform/map/contract"
import { map } from "@/platform/map/map"
import { CENTER_OF_SWEDEN } from "@/theme/mapDefaults"
import { logger } from "@/utils/logger/LoggerIndex"
import { useSyncedRef } from "@/utils/useSyncedRef"
import { MapView } from "../MapView"
import { type Area, getEasternmost } from "./Area"
import { DrawingCanvas } from "./DrawingCanvas"
import { SelectedArea } from "./SelectedArea"

/**
 * The centre lies 2 degrees south of the country's, which moves the country up in the picture.
 */
const INITIAL_REGION = {
  latitude: CENTER_OF_SWEDEN.latitude - 2,
  longitude: CENTER_OF_SWEDEN.longitude,
  latitudeDelta: 16.5,
  longitudeDelta: 16.5,
}
/**
 * In fractions of the icon's size, so that its middle sits on the corner.
 */
const CENTRE = { x: 0.5, y: 0.5 }
const deleteIcon = require("../../../../assets/images/delete-area-icon.png")

export type MapAreaSelectProps = BoxProps & {
  name: string
  rules?: RegisterOptions
  defaultValue?: Area[] | null
  /** While true, a finger draws instead of moving the map. */
  canvasActive: boolean
  onValueChange?: (areas: Area[] | null) => void
  mapPadding?: EdgePadding
}

/** A form field whose value is the areas that the user draws on a map. */
export const MapAreaSelect = ({
  name,
  rules,
  defaultValue = null,
  canvasActive,
  onValueChange,
  mapPadding,
  ...rest
}: MapAreaSelectProps) => {
  const { field } = useController({ name, rules, defaultValue })
  const areas: Area[] | null = field.value
  const latestAreas = useSyncedRef(areas)
  const handle = useRef<MapHandle>(null)

  const change = (value: Area[] | null) => {
    field.onChange(value)
    onValueChange?.(value)
  }

  // The points fit the map without any shift only because the canvas and the map both fill the
  // same box.
  const addArea = async (stroke: Point[]) => {
    const { current: surface } = handle
    if (!surface) return
    try {
      // Closes the ring: A, B, C becomes A, B, C, A.
      const corners = [...stroke, ...stroke.slice(0, 1)]
      // Promise.all keeps the drawn order. If one point fails, the whole area is dropped and the
      // value stays as it was.
      const area = await Promise.all(corners.map((point) => surface.coordinateForPoint(point)))
      // Read after the await, since areas may have been added or deleted while the points were
      // converted.
      change([...(latestAreas.current ?? []), area])
    } catch (error) {
      logger.error(error, "Failed to convert a drawn area")
    }
  }

  const deleteArea = (position: number) => {
    // Deleting position 1 of A, B, C leaves A, C, and C moves to position 1. Deleting the only
    // area gives null.
    const left = areas?.filter((_, index) => index !== position) ?? []
    change(left.length ? left : null)
  }

  // mapPadding is passed only when set, because an undefined one would override MapView's own tab
  // bar padding. The canvas comes after the map so that it lies on top and gets the touches.
  return (
    <Box {...rest}>
      <MapView
        ref={handle}
        style={StyleSheet.absoluteFill}
        initialRegion={INITIAL_REGION}
        {...(mapPadding && { mapPadding })}
      >
        {areas?.map((area, position) => (
          <Fragment key={position}>
            <SelectedArea area={area} id={position} />
            <map.Marker
              accessibilityLabel={translate("accessibility.delete-area")}
              anchor={CENTRE}
              coordinate={getEasternmost(area)}
              image={deleteIcon}
              onPress={() => deleteArea(position)}
            />
          </Fragment>
        ))}
      </MapView>
      {canvasActive && <DrawingCanvas onStroke={addArea} />}
    </Box>
  )
}
