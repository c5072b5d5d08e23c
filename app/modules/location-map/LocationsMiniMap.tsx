import { observer } from "mobx-react-lite"
import { MAP_MARKER_LABEL_MAX_WIDTH, MapMarker, MiniMap } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import type { OfficeLocation } from "@/models/company/OfficeLocationModel"
import { hasMaps } from "@/platform/map/hasMaps"
import { usePush } from "@/utils/navigation/usePush"

const SPAN = 0.004
/** Makes room for the signpost over the place. */
const CENTRE_OFFSET = 0.00025

type Coordinates = { latitude: number; longitude: number }

const toLabelled = ({ coordinates, label, address }: OfficeLocation) => ({
  coordinates: { latitude: coordinates.latitude, longitude: coordinates.longitude },
  label: label || address,
})

type LocationsMiniMapProps = {
  /** The first one shows, the others on the map that a press opens. */
  locations: readonly OfficeLocation[]
  showQVHunt: boolean
  /** Hears what is in the middle. */
  onOpen: (coordinates: Coordinates) => void
}

/** Stands above rows that open each place in a maps app, which are enough without it. */
export const LocationsMiniMap = observer(({ locations, showQVHunt, onOpen }: LocationsMiniMapProps) => {
  const push = usePush()
  const places = locations.map(toLabelled)
  const { coordinates, label } = places[0]!
  const headerText = translate("career.company-profile.map-screen-header-text")

  if (!hasMaps) return null

  const open = () => {
    push("mapScreen", { headerText, locations: places, showQVHunt })
    onOpen(coordinates)
  }
  const region = {
    latitude: coordinates.latitude + CENTRE_OFFSET,
    longitude: coordinates.longitude,
    latitudeDelta: SPAN,
    longitudeDelta: SPAN,
  }
  return (
    <MiniMap aria-label={`${headerText}: ${label}`} region={region} onPress={open}>
      <MapMarker coordinate={coordinates} label={label} showLabel maxWidth={MAP_MARKER_LABEL_MAX_WIDTH} />
    </MiniMap>
  )
})
