/*
 * Validates the filter form, stores it, starts loading the offers and leaves the screen.
 */
import { useNavigation } from "@react-navigation/native"
import { useFormContext } from "react-hook-form"
import { ButtonStack } from "@/components/ComponentsIndex"
import type { OffersFilterForm } from "@/models/offer/OffersFilterModel"
import { useStores } from "@/models/root-store/RootStoreIndex"

export const OffersFilterButtonStack = () => {
  const { filter, getOffersByFilter } = useStores().offerStore
  const { handleSubmit } = useFormContext<OffersFilterForm>()
  const navigation = useNavigation()

  const apply = handleSubmit((form) => {
    // A second press may come while the screen is leaving.
    if (!navigation.isFocused()) return
    // Must come before the load, which isn't handed the form and so depends on the store's filter.
    filter.setFilter(form)
    // Not awaited, so the screen closes without waiting for the offers.
    void getOffersByFilter("offr_fltr", true)
    navigation.goBack()
  })
  return <ButtonStack primaryCta={{ tx: "career.filter.apply:button-text", onPress: () => void apply() }} />
}
