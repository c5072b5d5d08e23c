import { observer } from "mobx-react-lite"
import { ListItem } from "@/components/ComponentsIndex"
import type { OfficeLocation } from "@/models/company/OfficeLocationModel"
import { getMapsURL } from "@/utils/getMapsURL"

type LocationListItemProps = { location: OfficeLocation; onOpened: () => void }

/** A place among the details of a job or an offer, which opens in a maps app. */
export const LocationListItem = observer(({ location, onOpened }: LocationListItemProps) => {
  const { label, address, coordinates } = location
  return (
    <ListItem
      icon="map-pin"
      title={label || address}
      titleUrl={getMapsURL(coordinates)}
      subtitle={label ? address : undefined}
      onRedirectSuccess={onOpened}
    />
  )
})
