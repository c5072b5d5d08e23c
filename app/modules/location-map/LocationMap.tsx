/*
 * Draws the pins as a map with clusters and records which ones are seen and opened. The pins
 * become marker elements that are made again only when the list or the press handler changes.
 * `useMapDrawing` supplies the key under which the whole map is mounted and the region where a new
 * one starts. The caller finds the owners and locations and decides what a press opens.
 */
import { type Ref, useMemo } from "react"
import { observer } from "mobx-react-lite"
import { ClusteredMapView, Spinner, useRegionChangeHandler } from "@/components/ComponentsIndex"
import type { MarkerPoint } from "@/components/map/clustering/MapFeature"
import { DEFAULT_REGION, useRegion } from "@/hooks/HooksIndex"
import type { Company } from "@/models/company/CompanyModel"
import type { OfficeLocation } from "@/models/company/OfficeLocationModel"
import type { Job } from "@/models/job/JobModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { MapHandle, MarkerPressEvent } from "@/platform/map/contract"
import { flexStyles } from "@/theme/ThemeIndex"
import type { RecordParams } from "@/utils/logger/LoggerIndex"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { useEvent } from "@/utils/useEvent"
import { isOneSpot } from "./isOneSpot"
import type { MapPin } from "./MapPin"
import { PinMarker, ShowLabelsContext } from "./PinMarker"
import { useMapDrawing } from "./useMapDrawing"

type LocationMapProps = {
  mapRef: Ref<MapHandle>
  /** From `usePins`. */
  pins: MapPin[]
  /** Whether the user sees the map. It may be drawn before. */
  isVisible: boolean
  /** Where in the app the pins are, and what a press on one opens, for the records. */
  context: string
  /**
   * Goes only into the record of a press, not into the impressions.
   */
  pressTarget: RecordParams["target"]
  /**
   * Looked up when something is recorded, by the pin's `identifier`. If the owner isn't found,
   * nothing is recorded.
   */
  getOwner: (identifier: string) => Company | Job | undefined
  /**
   * Only adds metadata to the record of a press. Without a location the record is still made.
   */
  getLocation: (identifier: string, locationKey: string) => OfficeLocation | null | undefined
  onPinPress: (event: MarkerPressEvent, locationKey?: string) => void
  /** Called for a group of pins on one spot. Into all others the map zooms. */
  onSpotPress: (markers: MarkerPoint[]) => void
}

/** A map of offices around the user, grouped where they lie close together. */
export const LocationMap = observer((props: LocationMapProps) => {
  const { mapRef, pins, isVisible, pressTarget, getOwner, getLocation, onPinPress, onSpotPress } = props
  const { accountService } = useStores()
  // Resolved here for this component's own records, as the provider below reaches only what is
  // drawn inside it.
  const context = useRecordContext(props.context)
  const { region } = useRegion()
  // `startRegion` is undefined until the map has been drawn anew, so the first map opens on
  // `region`.
  const drawing = useMapDrawing(pins)
  const { regionChangeHandler, clusterUpdateHandler, showLabels } = useRegionChangeHandler(
    (tokens) =>
      tokens.forEach(({ identifier, locationKey }) =>
        getOwner(identifier)?.recordImpression({
          element: "map_mrk",
          context,
          entities: { officeLocationKey: locationKey },
        }),
      ),
    region,
    isVisible,
  )

  // The caller hears of each press, but only one with a `locationKey` is recorded.
  const markerPressHandler = useEvent((event: MarkerPressEvent, locationKey?: string) => {
    onPinPress(event, locationKey)
    // The marker's id in the event serves as the identifier of the owner.
    const { id } = event.nativeEvent
    if (!locationKey) return
    void getOwner(id)?.record({
      element: "map_mrk",
      action: "opn",
      target: pressTarget,
      context,
      entities: { officeLocationKey: locationKey },
      metadata: {
        ...getLocation(id, locationKey)?.loggerMeta,
        has_subject_area: accountService.account?.hasSubjectAreas ?? false,
      },
    })
  })
  // Two offices with the very same coordinates can't be parted by a zoom, so the default is
  // prevented and the caller gets them. If one latitude differs even slightly, this returns early
  // and the map zooms.
  const clusterPressHandler = (_: unknown, leaves: MarkerPoint[], preventDefault: () => void) => {
    if (!isOneSpot(leaves)) return
    preventDefault()
    onSpotPress(leaves)
  }
  // `key` is taken out of the spread because React wants it passed on its own. Keeping the
  // elements matters with thousands of pins: new ones would make the map group them all again.
  const markers = useMemo(
    () => pins.map(({ key, ...pin }) => <PinMarker key={key} {...pin} onPress={markerPressHandler} />),
    [pins, markerPressHandler],
  )

  // This has to stay below the hooks, which must run in the same order at each render.
  if (!region) return <Spinner size="large" flex={1} />
  // The map's key goes from "0 true" to "0 false" when the user's region replaces the default one,
  // and to "1 false" when pins change while the screen is covered. Each new key mounts a new map.
  return (
    <RecordContextProvider context={props.context}>
      <ShowLabelsContext.Provider value={showLabels}>
        <ClusteredMapView
          // The user may be found after the map has opened, and it only takes the region that it opens with.
          key={`${drawing.key} ${region === DEFAULT_REGION}`}
          ref={mapRef}
          style={flexStyles.flex}
          initialRegion={drawing.startRegion ?? region}
          moveOnMarkerPress={false}
          onMapReady={drawing.settle}
          onRegionChangeComplete={(shownRegion, details) => {
            // Remembered so that a map that is drawn anew opens where the user left the last one.
            drawing.setRegion(shownRegion)
            regionChangeHandler(shownRegion, details)
          }}
          onClusterUpdate={clusterUpdateHandler}
          onClusterPress={clusterPressHandler}
        >
          {markers}
        </ClusteredMapView>
      </ShowLabelsContext.Provider>
    </RecordContextProvider>
  )
})
