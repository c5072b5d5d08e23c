/*
 * Shows how redeeming went for an offer that is looked up by key and not fetched, so what is seen
 * is the state the consume call left on it. The offer and a record context are provided to the
 * parts below. On removal the consume state is reset; the offer is looked up afresh for that and
 * may be gone by then.
 */
import { observer } from "mobx-react-lite"
import { DetailHeader, NoDataView, Screen } from "@/components/ComponentsIndex"
import { useOffer } from "@/hooks/data/DataHooksIndex"
import { isFullOffer } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { OfferDetailScreenProvider } from "@/modules/ModulesIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { ConsumeOfferFeedback } from "./ConsumeOfferFeedback"

type Props = { route: { params: AnyParamList["consumeOfferFeedback"] } }

/** Shown to the merchant as the proof that an offer has been redeemed, or says why it hasn't. */
export const ConsumeOfferFeedbackScreen = observer(({ route }: Props) => {
  const { offerKey } = route.params
  const { offerStore } = useStores()
  const { offer, status } = useOffer(offerKey, { disableFetching: true })

  // The offer can then be redeemed again.
  useNavigationEvents("remove", () => offerStore.offerByKey(offerKey)?.resetConsumeState(), [offerKey])

  // An offer that is there but isn't full passes done as the status, whatever the hook says, since
  // no fetch will complete it here.
  if (!isFullOffer(offer)) {
    return (
      <Screen>
        <DetailHeader modal headerTx="offers.empty-state.detail.header-text" />
        <NoDataView icon="tag" tx="offers.empty-state.detail.expired" status={offer ? "done" : status} />
      </Screen>
    )
  }
  return (
    <RecordContextProvider context={["offr", "detl", "scrn"]}>
      <OfferDetailScreenProvider value={offer}>
        <ConsumeOfferFeedback offer={offer} />
      </OfferDetailScreenProvider>
    </RecordContextProvider>
  )
})
