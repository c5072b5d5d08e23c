import { observer } from "mobx-react-lite"
import { MapMarker, MapView, Pressable } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import type { ActivityLocationWithCoordinates } from "@/models/activity/ActivityLocationModel"
import { spacing, WINDOW_WIDTH } from "@/theme/ThemeIndex"
import { usePush } from "@/utils/navigation/usePush"

const HEIGHT = 112
const SPAN = 0.004
/** Makes room for the signpost over the place. */
const CENTRE_OFFSET = 0.00025
const MAX_LABEL_WIDTH = WINDOW_WIDTH - 2 * (spacing.screenPadding + spacing.containerPaddingMd)

/** A still picture of the place that opens the map. */
export const ActivityLocationMiniMap = observer(
  ({ location }: { location: ActivityLocationWithCoordinates }) => {
    const push = usePush()
    const { label } = location
    const { latitude, longitude } = location.coordinates
    const region = {
      latitude: latitude + CENTRE_OFFSET,
      longitude,
      latitudeDelta: SPAN,
      longitudeDelta: SPAN,
    }
    const headerText = translate("activity-detail.location-section.map-detail-header-text")

    return (
      <Pressable
        aria-label={headerText}
        onPress={() =>
          push("mapScreen", { headerText, locations: [{ coordinates: { latitude, longitude }, label }] })
        }
      >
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
          style={{ height: HEIGHT }}
        >
          <MapMarker
            coordinate={{ latitude, longitude }}
            label={label}
            showLabel
            maxWidth={MAX_LABEL_WIDTH}
          />
        </MapView>
      </Pressable>
    )
  },
)
