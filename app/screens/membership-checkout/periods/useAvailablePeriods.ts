import { useCallback, useEffect } from "react"
import { useFocusEffect, useIsFocused } from "@react-navigation/native"
import { useMembershipCart } from "@/hooks/HooksIndex"

/** The periods in their order. Those picked that can't be bought any more leave the cart: no press could remove them. */
export const useAvailablePeriods = () => {
  const { membershipCart } = useMembershipCart()
  const { addedEntryCategories, membershipType, sortedEntryCategories } = membershipCart
  const isFocused = useIsFocused()
  const unavailable = addedEntryCategories.filter(
    ({ period }) => !period || period.alreadyOwned || period.status !== "selling",
  )

  const periods = sortedEntryCategories.filter(({ period }) => period)
  const isOutdated = periods.length === 0 && membershipType.periodList.length > 0

  useEffect(() => {
    if (isFocused && isOutdated) membershipCart.followApplication()
  }, [isFocused, isOutdated, membershipCart])
  useEffect(() => {
    // A running purchase is let be.
    if (!isFocused) return
    unavailable.forEach((category) => category.setQuantity(0))
  })
  // A period for life is bought alone, straight from its card.
  useFocusEffect(useCallback(() => membershipCart.removeLifetimeEntries(), [membershipCart]))

  return periods
}
