/*
 * Shows the sample offices on a map whose markers can be grouped, above a small fixed map and a
 * location card for one place. Region and cluster events go into the region change hook, which in
 * return says whether labels show and reports seen markers. Presses, groups and seen markers are
 * written to one log and visibility changes to another, both printed at the bottom.
 */
import { useMemo, useState } from "react"
import {
  Box,
  Button,
  ClusteredMapView,
  LocationCard,
  MapMarker,
  MapView,
  Screen,
  Text,
  useRegionChangeHandler,
} from "@/components/ComponentsIndex"
import { flexStyles } from "@/theme/ThemeIndex"
import { offices, type Office } from "../samples/offices"

const REGION = { latitude: 59.6, longitude: 16.4, latitudeDelta: 3, longitudeDelta: 5 }
const HOME = { latitude: 59.3293, longitude: 18.0686 }
/**
 * Builds the element directly instead of being a component, so the clustered map gets MapMarker
 * elements as its children. A press is logged as the event's id, which comes from the native side,
 * followed by the office key.
 */
const toMarker = (
  { key, name, coordinates }: Office,
  showLabel: boolean,
  onPress: (name: string) => void,
) => (
  <MapMarker
    key={key}
    identifier={name}
    locationKey={key}
    coordinate={coordinates}
    label={name}
    showLabel={showLabel}
    onPress={(event, locationKey) => onPress(`${event.nativeEvent.id} ${locationKey}`)}
  />
)

export const Maps = () => {
  const [log, setLog] = useState<string[]>([])
  const [changes, setChanges] = useState<string[]>([])
  const [isClustered, setIsClustered] = useState(true)
  const note = (text: string) => setLog((lines) => [...lines, text])
  // The length check keeps empty reports out of the log; two tokens with keys a and b are logged
  // as "seen a b".
  const { regionChangeHandler, clusterUpdateHandler, showLabels } = useRegionChangeHandler(
    (tokens) => tokens.length && note(`seen ${tokens.map(({ locationKey }) => locationKey).join(" ")}`),
    REGION,
    true,
  )
  // Every logged event re-renders the page, and the memo hands the map the same marker elements
  // until showLabels changes. The press callback may keep an old note, since note uses only the
  // state setter, which stays the same between renders.
  const markers = useMemo(
    () => offices.map((office) => toMarker(office, showLabels, (text) => note(`pressed ${text}`))),
    [showLabels],
  )

  return (
    <Screen>
      <ClusteredMapView
        style={flexStyles.flex}
        initialRegion={REGION}
        disableClustering={!isClustered}
        onClusterUpdate={clusterUpdateHandler}
        onRegionChangeComplete={(region, details) => {
          regionChangeHandler(region, details)
          // Turns each change into a sign and a key: a marker with key a gives "+a" when it
          // becomes viewable and "-a" when it stops being so.
          const moves = details.changed.map((token) => (token.isViewable ? "+" : "-") + token.locationKey)
          setChanges((all) => [...all, ...moves])
        }}
        onClusterPress={(_, leaves, preventDefault) => {
          // Joins each coordinate pair to a string because a Set compares arrays by identity.
          // Three leaves on one spot give size 1, while two on different spots give size 2.
          const places = new Set(leaves.map(({ geometry }) => geometry.coordinates.join()))
          note(`group of ${leaves.length}`)
          // Zooming in can't part markers that share one spot, so the default response to the
          // press is called off for them.
          if (places.size === 1) preventDefault()
        }}
        onPress={() => note("pressed the map")}
      >
        {markers}
      </ClusteredMapView>
      <Box padding="screenPadding" gap="relatedContentMargin">
        <Box height={120} borderRadius="m" overflow="hidden">
          <MapView
            style={flexStyles.flex}
            pointerEvents="none"
            scrollEnabled={false}
            zoomEnabled={false}
            region={{ ...HOME, latitudeDelta: 0.004, longitudeDelta: 0.004 }}
          >
            <MapMarker coordinate={HOME} label="Nymble" showLabel />
          </MapView>
        </Box>
        <LocationCard
          location={{ coordinates: HOME, address: "Drottning Kristinas väg 15", label: "Nymble" }}
        />
        <Button
          size="s"
          text={isClustered ? "Show every marker" : "Group markers"}
          onPress={() => setIsClustered(!isClustered)}
        />
        <Box height={64} overflow="hidden">
          <Text testID="changes" variant="bodyXs" text={changes.join(" ")} />
          <Text testID="log" variant="bodyXs" text={log.join(", ")} />
        </Box>
      </Box>
    </Screen>
  )
}
