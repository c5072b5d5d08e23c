/*
 * Puts the filtered places of the jobs on the shared map and decides what a press does. A pin goes
 * to the handler that opens the job's sheet, while a spot that stands for several jobs pushes a
 * list of them, with the place of its first marker selected.
 */
import { observer } from "mobx-react-lite"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { usePush } from "@/utils/navigation/usePush"
import { buildContext } from "@/utils/records/buildContext"
import { getIdentifiers } from "../../location-map/getIdentifiers"
import { LocationMap } from "../../location-map/LocationMap"
import { usePins } from "../../location-map/usePins"
import { useMarkerPressHandler } from "./useMarkerPressHandler"

/** The offices where the jobs of the feed are done. */
export const JobMap = observer(({ isVisible }: { isVisible: boolean }) => {
  const { jobStore } = useStores()
  // Called without the store in front, so it must not depend on `this`.
  const { jobByKey } = jobStore
  const push = usePush()
  const { ref, pressHandler } = useMarkerPressHandler()
  // A job with several offices has several pins with the same identifier, so finding the office
  // takes the location key as well.
  const pins = usePins(
    () => jobStore.filteredLocations,
    ({ job }) => ({ identifier: job.key, label: job.title }),
  )
  return (
    <LocationMap
      mapRef={ref}
      pins={pins}
      isVisible={isVisible}
      context={buildContext("job", "map")}
      pressTarget="job_lctn"
      getOwner={jobByKey}
      getLocation={(key, locationKey) => jobByKey(key)?.locationByKey(locationKey)}
      onPinPress={pressHandler}
      onSpotPress={(markers) =>
        push("jobs", {
          jobKeys: getIdentifiers(markers),
          recordContext: "comp_lctn",
          selectedLocationKey: markers[0]?.properties.locationKey,
        })
      }
    />
  )
})
