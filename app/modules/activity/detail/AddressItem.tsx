/*
 * Shows an activity's address as a row that unfolds when the location has coordinates or a
 * description. `Place` decides what comes first in the unfolded part: a mini map, a card for
 * opening a maps app, a link or the plain label. The description follows below it.
 */
import { observer } from "mobx-react-lite"
import {
  Box,
  ExpandableListItem,
  Icon,
  Link,
  ListItem,
  LocationCard,
  Text,
} from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import {
  type ActivityLocation,
  isActivityLocationWithCoordinates,
} from "@/models/activity/ActivityLocationModel"
import { hasMaps } from "@/platform/map/hasMaps"
import { ActivityLocationMiniMap } from "./ActivityLocationMiniMap"

/** Some tell the way, too. */
const WHOLE = { numberOfLines: 0 }

/**
 * Coordinates win over a link, and a link over the label. `hasMaps` only chooses between the two
 * ways to show coordinates.
 */
const Place = observer(({ location }: { location: ActivityLocation }) => {
  if (isActivityLocationWithCoordinates(location)) {
    if (hasMaps) return <ActivityLocationMiniMap location={location} />
    const { coordinates, label: address } = location
    const label = translate("activity.open-location-in-map:button-text")
    return <LocationCard location={{ coordinates, address, label }} />
  }
  if (!location.link) return <Text text={location.label} variant="bodySm" />
  return (
    <Box flexDirection="row" alignItems="center" gap="relatedContentMargin">
      <Icon name="link" size={20} />
      <Link url={location.link} variant="bodySm" />
    </Box>
  )
})

/** Where the activity is. Unfolds when there is more to say than the address. */
export const AddressItem = observer(({ location }: { location: ActivityLocation }) => {
  const { coordinates, description, label, link, url } = location
  const row = {
    icon: "map-pin",
    titleTx: "activity.address",
    subtitle: label,
    subtitleUrl: url,
    subtitleProps: WHOLE,
  } as const
  // A `link` alone doesn't make the row unfold. The subtitle still gets `url`.
  if (!coordinates && !description) return <ListItem {...row} />

  // The description is in the primary colour below a map, card or link, and in the secondary one
  // where `Place` has merely repeated the label.
  return (
    <ExpandableListItem {...row}>
      <Box paddingTop="relatedContentMarginLg" gap="relatedContentMarginLg">
        <Place location={location} />
        {description ? (
          <Text
            text={description}
            variant="bodySm"
            color={coordinates || link ? "textPrimary" : "textSecondary"}
          />
        ) : null}
      </Box>
    </ExpandableListItem>
  )
})
