/*
 * Shows the number of tickets and the formatted total of the current cart, with a notice below
 * them while the cart reports a new sum.
 */
import { observer } from "mobx-react-lite"

import { Box, Text } from "@/components/ComponentsIndex"
import { useCart } from "@/hooks/HooksIndex"
import { getPriceLabel } from "@/models/ModelsIndex"

/** How much there is in the cart, and what it costs. */
export const CheckoutBottomLine = observer(() => {
  // These are read from the observed cart during render, so count, price and notice follow its
  // changes without any state here.
  const { calculatedSum, currency, hasNewSum, totalNumberOfEntries } = useCart().cart
  return (
    <Box gap="relatedContentMarginSm" paddingHorizontal="screenPadding" paddingTop="containerPaddingMd">
      <Box flexDirection="row" justifyContent="space-between" gap="relatedContentMargin">
        <Text tx="ticket-cart.total-ticket-count" txOptions={{ count: totalNumberOfEntries }} />
        <Text variant="bodyMdBold" text={getPriceLabel(calculatedSum, currency)} />
      </Box>
      {hasNewSum && <Text role="status" variant="bodySm" color="textAlert" tx="ticket-cart.new-total" />}
    </Box>
  )
})
