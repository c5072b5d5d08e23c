/*
 * Lists the locations of one offer, found by the key in the route. Until the offer is there, the
 * list gets an empty array along with the status, and its empty state can fetch the offer again. A
 * redirect from a card is recorded on the offer, with the location's key as an entity.
 */
import { observer } from "mobx-react-lite"
import { DetailHeader, List, LocationCard, Screen } from "@/components/ComponentsIndex"
import { useOffer } from "@/hooks/data/DataHooksIndex"
import { useDetailScreenListLayout } from "@/hooks/list/useDetailScreenListLayout"
import type { AnyParamList } from "@/utils/navigation/routes"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { useScreenRecord } from "@/utils/records/useScreenRecord"

const CARD_HEIGHT = 61

type OfferLocationsScreenProps = { route: { params: AnyParamList["offerLocations"] } }

/** The shops where an offer can be used. */
export const OfferLocationsScreen = observer(({ route }: OfferLocationsScreenProps) => {
  const { offer, getOffer, status } = useOffer(route.params.offerKey)
  // Read during render because hooks can't be called in the onRedirect handler, which needs the
  // value later.
  const context = useRecordContext("offr_lctns_lst_scrn")
  const layout = useDetailScreenListLayout()
  // The offer may be undefined at first, so it is also a dependency: its arrival changes the list
  // and the record data can be looked at again.
  useScreenRecord("offr_lctns_scrn", offer?.viewRecordData, [offer])

  return (
    <Screen>
      <DetailHeader headerTx="offers.header-text.locations" />
      <List
        data={offer?.locationList ?? []}
        renderItem={({ item }) => (
          <LocationCard
            location={item}
            minHeight={CARD_HEIGHT}
            paddingHorizontal="screenPadding"
            onRedirect={() =>
              void offer?.record(
                {
                  element: "crd",
                  action: "opn",
                  target: "offr_lctn",
                  context,
                  entities: { officeLocationKey: item.key },
                  metadata: item.loggerMeta,
                },
                true,
              )
            }
          />
        )}
        status={status}
        emptyState={{ icon: "map-pin", tx: "empty-state.generic", refresher: () => void getOffer() }}
        removeSeparator
        {...layout}
      />
    </Screen>
  )
})
