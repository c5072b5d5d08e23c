/*
 * Loads an offer by key and shows its content, or a view that says why there is none. A partial
 * offer is enough to begin with: it is on show while the full one loads, and stays with a retry if
 * that fails. The content takes the offer from the provider, not from a prop.
 */
import { observer } from "mobx-react-lite"
import { DetailHeader, NoDataView, Screen } from "@/components/ComponentsIndex"
import { useOffer } from "@/hooks/data/DataHooksIndex"
import { isFullOffer } from "@/models/ModelsIndex"
import { OfferDetailScreenProvider } from "@/modules/ModulesIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { OfferDetailScreenContent } from "./OfferDetailScreenContent"

type OfferDetailScreenProps = { route: { params: AnyParamList["offerDetail"] } }

export const OfferDetailScreen = observer(({ route }: OfferDetailScreenProps) => {
  const { offer, getOffer, status } = useOffer(route.params.offerKey, { refreshOnFocusInterval: 0 })

  // Defined only after a failure, so neither view below is given a retry in any other state.
  const retry = status === "error" ? () => void getOffer() : undefined

  // A list may have brought an offer that has been taken down since.
  if (!offer || (status === "done" && !isFullOffer(offer))) {
    // The header has a text only for an offer that is still partial after a finished load; with no
    // offer it has neither text nor border.
    return (
      <Screen>
        <DetailHeader headerTx={offer && "offers.empty-state.detail.header-text"} removeBorder={!offer} />
        <NoDataView status={status} icon="tag" tx="offers.empty-state.detail.expired" refresher={retry} />
      </Screen>
    )
  }

  return (
    <RecordContextProvider context={["offr", "detl", "scrn"]}>
      <OfferDetailScreenProvider value={offer}>
        <OfferDetailScreenContent retry={retry} />
      </OfferDetailScreenProvider>
    </RecordContextProvider>
  )
})
