/*
 * Shows labelled places on a map that opens on the first of them. When a move ends, the region's
 * zoom is compared with the default level, and the partner's marker appears if it is at least
 * that, the flag is on and the opener asked for it.
 */
import { useState } from "react"
import { DetailHeader, MapMarker, MapView, Screen } from "@/components/ComponentsIndex"
import { getZoomLevel } from "@/components/map/marker/getZoomLevel"
import type { Region } from "@/platform/map/contract"
import { flexStyles } from "@/theme/ThemeIndex"
import { DEFAULT_ZOOM_LEVEL } from "@/theme/mapDefaults"
import type { AnyParamList } from "@/utils/navigation/routes"
import { QVMarker } from "./QVMarker"

const OPENING_SPAN = { latitudeDelta: 0.1, longitudeDelta: 0.1 }
const LABEL_MAX_WIDTH = 250

export const MapScreen = ({ route }: { route: { params: AnyParamList["mapScreen"] } }) => {
  const { headerText, locations, showQVHunt } = route.params
  // False until the map reports a move. Storing the comparison and not the region means that moves
  // on the same side of the threshold change no state.
  const [isZoomedIn, setIsZoomedIn] = useState(false)
  // Needs at least one location. Kept in state so that the map gets the same object on later
  // renders.
  const [initialRegion] = useState(() => ({ ...locations[0]!.coordinates, ...OPENING_SPAN }))

  return (
    <Screen>
      <DetailHeader headerText={headerText} />
      <MapView
        style={flexStyles.flex}
        initialRegion={initialRegion}
        loadingEnabled
        onRegionChangeComplete={(region: Region) => setIsZoomedIn(getZoomLevel(region) >= DEFAULT_ZOOM_LEVEL)}
      >
        {locations.map(({ coordinates, label }, index) => (
          <MapMarker
            key={index}
            coordinate={coordinates}
            label={label}
            showLabel
            maxWidth={LABEL_MAX_WIDTH}
          />
        ))}
        {__FLAGS__.QV_HUNT && showQVHunt && isZoomedIn && <QVMarker />}
      </MapView>
    </Screen>
  )
}
