/*
 * Puts the offices of the filtered companies on a map and decides what a press leads to. Pins are
 * made from the store's filtered locations, and a press on one goes to the marker handler, while a
 * press on several companies at one spot opens them as a list.
 */
import { observer } from "mobx-react-lite"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { usePush } from "@/utils/navigation/usePush"
import { buildContext } from "@/utils/records/buildContext"
import { getIdentifiers } from "../../location-map/getIdentifiers"
import { LocationMap } from "../../location-map/LocationMap"
import { usePins } from "../../location-map/usePins"
import { useMarkerPressHandler } from "./useMarkerPressHandler"

/** The offices of the career feed's companies. */
export const CompanyMap = observer(({ isVisible }: { isVisible: boolean }) => {
  const { companyStore } = useStores()
  const { companyByKey } = companyStore
  const push = usePush()
  // The ref and the handler belong together: the ref must go to the same map whose pins call the
  // handler.
  const { ref, pressHandler } = useMarkerPressHandler()
  // The company's key identifies a pin, so offices of one company share an identifier. That lets
  // getOwner find the company from a pin, and is why getLocation needs the office's key as well.
  const pins = usePins(
    () => companyStore.filteredLocations,
    ({ company }) => ({ identifier: company.key, label: company.name }),
  )
  return (
    <LocationMap
      mapRef={ref}
      pins={pins}
      isVisible={isVisible}
      context={buildContext("comp", "map")}
      pressTarget="comp_lctn"
      getOwner={companyByKey}
      getLocation={(key, locationKey) => companyByKey(key)?.profile?.locationByKey(locationKey)}
      onPinPress={pressHandler}
      onSpotPress={(markers) => push("companies", { companyKeys: getIdentifiers(markers) })}
    />
  )
})
