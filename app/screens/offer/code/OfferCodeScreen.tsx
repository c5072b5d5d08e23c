/*
 * Looks up the offer by the key in the route and hands it to OfferCodeDetail if it is an online
 * one. For any other offer, or none, the modal has only its header.
 */
import { observer } from "mobx-react-lite"
import { DetailHeader, Screen } from "@/components/ComponentsIndex"
import { useOffer } from "@/hooks/data/DataHooksIndex"
import { isOnlineOffer } from "@/models/ModelsIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { OfferCodeDetail } from "./OfferCodeDetail"

/** Gives the student a discount code for the offer's website. */
export const OfferCodeScreen = observer(({ route }: { route: { params: AnyParamList["offerCode"] } }) => {
  // The offer itself isn't fetched here; the code is, by OfferCodeDetail.
  const { offer } = useOffer(route.params.offerKey, { disableFetching: true })
  return (
    <RecordContextProvider context={["offr_code", "detl", "scrn"]}>
      <Screen>
        <DetailHeader modal removeBorder headerTx="offers.code-screen.header-text" />
        {isOnlineOffer(offer) && <OfferCodeDetail offer={offer} />}
      </Screen>
    </RecordContextProvider>
  )
})
