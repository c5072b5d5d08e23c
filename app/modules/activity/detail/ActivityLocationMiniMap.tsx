/*
 * Draws a small map around an activity's location with a labelled marker, and opens the map screen
 * for the same place when pressed.
 */
import { observer } from "mobx-react-lite"
import { MAP_MARKER_LABEL_MAX_WIDTH, MapMarker, MiniMap } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import type { ActivityLocationWithCoordinates } from "@/models/activity/ActivityLocationModel"
import { usePush } from "@/utils/navigation/usePush"

const HEIGHT = 112
/**
 * In degrees, both ways. For the latitude, 0.004 is about 440 metres.
 */
const SPAN = 0.004
/** Makes room for the signpost over the place. */
const CENTRE_OFFSET = 0.00025

/** A still picture of the place that opens the map. */
export const ActivityLocationMiniMap = observer(
  ({ location }: { location: ActivityLocationWithCoordinates }) => {
    const push = usePush()
    const { label } = location
    const { latitude, longitude } = location.coordinates
    // Just the picture's centre moves north: a latitude of 59.3 gives 59.30025, so the place lies
    // a little below the middle. The marker and the location sent to the map screen keep the exact
    // coordinates.
    const region = {
      latitude: latitude + CENTRE_OFFSET,
      longitude,
      latitudeDelta: SPAN,
      longitudeDelta: SPAN,
    }
    const headerText = translate("activity-detail.location-section.map-detail-header-text")

    return (
      <MiniMap
        aria-label={headerText}
        borderRadius="none"
        region={region}
        style={{ height: HEIGHT }}
        onPress={() =>
          push("mapScreen", { headerText, locations: [{ coordinates: { latitude, longitude }, label }] })
        }
      >
        <MapMarker
          coordinate={{ latitude, longitude }}
          label={label}
          showLabel
          maxWidth={MAP_MARKER_LABEL_MAX_WIDTH}
        />
      </MiniMap>
    )
  },
)
