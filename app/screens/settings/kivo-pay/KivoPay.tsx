/*
 * Loads the payment cards by way of useData and lists them with a way to delete each. Cards and
 * status live in the store, so the list follows what happens there, while the error text belongs
 * to this screen. A failed deletion sets that text for the toaster, and dismissing it sets it back
 * to null.
 */
import { observer } from "mobx-react-lite"
import { Fragment, useState } from "react"
import { ScrollView } from "react-native"
import { useSafeAreaInsets } from "react-native-safe-area-context"

import {
  DetailGroup,
  DetailHeader,
  ErrorToaster,
  Screen,
  Separator,
  Text,
} from "@/components/ComponentsIndex"
import { useData } from "@/hooks/data/DataHooksIndex"
import { translate } from "@/i18n/I18nIndex"
import type { PaymentCard } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { spacing } from "@/theme/ThemeIndex"

import { PaymentMethodCard } from "./PaymentMethodCard"

/** Shows the saved payment cards, for the student to delete. */
export const KivoPay = observer(() => {
  const { paymentCardStore } = useStores()
  const { getPaymentCards, getPaymentCardsStatus, hasCards, paymentCards } = paymentCardStore
  const { bottom } = useSafeAreaInsets()
  const [error, setError] = useState<string | null>(null)
  useData({ fetcher: getPaymentCards, status: getPaymentCardsStatus })

  const deleteCard = async (card: PaymentCard) => {
    // Takes the last error away first, so that a second failure counts as a change even though its
    // text is the same.
    setError(null)
    const isGone = await paymentCardStore.deletePaymentCard(card)
    // Only false brings up the error. A result of undefined, for one, shows nothing.
    if (isGone === false) setError(translate("error.generic:one-line"))
  }

  // The instructions show with or without cards. When the first of the cards A and B goes, B's key
  // turns from "B 1" to "B 0", so its row mounts anew without the state it had.
  return (
    <Screen>
      <DetailHeader headerTx="settings.kivo-pay.header-text" />
      <ScrollView
        contentContainerStyle={{
          gap: spacing.relatedContentMarginLg,
          paddingTop: spacing.scrollPaddingVertical,
          paddingBottom: spacing.scrollPaddingVertical + bottom,
          paddingHorizontal: spacing.screenPadding,
        }}
      >
        {hasCards && (
          <DetailGroup titleTx="settings.kivo-pay.payment-methods:section-title">
            {paymentCards.map((card, index) => (
              // A card that moves up counts as new: its button now stands where another one was pressed.
              <Fragment key={`${card.key} ${index}`}>
                {index > 0 && <Separator />}
                <PaymentMethodCard
                  paymentCard={card}
                  status={getPaymentCardsStatus}
                  paddingVertical="containerPaddingSm"
                  onDelete={() => void deleteCard(card)}
                />
              </Fragment>
            ))}
          </DetailGroup>
        )}
        <Text tx="settings.kivo-pay.adding-payment-cards-instructions" />
      </ScrollView>
      <ErrorToaster errorMessage={error} onDismiss={() => setError(null)} />
    </Screen>
  )
})
