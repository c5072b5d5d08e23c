/*
 * Puts the offer's locations on a small map and lists the top ones below it. The map gets all
 * sorted locations, while the list gets only `topLocations`. Opening the map or the full list is
 * recorded on the offer with the same target, told apart by the element, "map" or "sctn".
 */
import { observer } from "mobx-react-lite"
import { DetailGroup } from "@/components/ComponentsIndex"
import type { Offer } from "@/models/ModelsIndex"
import { TOP_OFFER_LOCATION_COUNT } from "@/models/offer/OfferModel"
import { LocationsMiniMap } from "@/modules/location-map/LocationsMiniMap"
import { OfferKey } from "@/theme/wellKnownKeys"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { OfferLocationListItem } from "./OfferLocationListItem"

/**
 * Typed as plain strings so that `includes` accepts the key of whichever offer is shown.
 */
const huntKeys: string[] = [
  OfferKey.QVHuntSep24Sweden,
  OfferKey.QVHuntSep24Finland,
  OfferKey.QVHuntSep24Norway,
]

/** Where the offer can be used, from the place closest to the student. */
export const OfferDetailLocations = observer(({ offer }: { offer: Offer }) => {
  const push = usePush()
  const context = useRecordContext()
  const { key, sortedLocations, topLocations } = offer
  // Has to stay below the hooks, which must run in the same order on each render.
  if (!offer.hasLocations) return null

  // Reached by the "View all" button, which shows only with more locations than
  // TOP_OFFER_LOCATION_COUNT. At exactly that number there is no button.
  const viewAll = () => {
    push("offerLocations", { offerKey: key })
    void offer.record({ element: "sctn", action: "opn", target: "offr_lctns", context })
  }
  return (
    <DetailGroup
      titleTx="offers.section-title.locations"
      RightElement={
        sortedLocations.length > TOP_OFFER_LOCATION_COUNT && <DetailGroup.ViewAll onPress={viewAll} />
      }
      paddingTop="containerPaddingMd"
      gap="relatedContentMarginLg"
      recordContext={["offr_lctns", "sctn"]}
    >
      <LocationsMiniMap
        locations={sortedLocations}
        showQVHunt={huntKeys.includes(key)}
        onOpen={(metadata) =>
          void offer.record({ element: "map", action: "opn", target: "offr_lctns", metadata, context })
        }
      />
      {topLocations.map((location) => (
        <OfferLocationListItem key={location.key} location={location} />
      ))}
    </DetailGroup>
  )
})
