import { observer } from "mobx-react-lite"

import { Box, Text } from "@/components/ComponentsIndex"
import { useCart } from "@/hooks/HooksIndex"
import { getPriceLabel } from "@/models/ModelsIndex"

/** How much there is in the cart, and what it costs. */
export const CheckoutBottomLine = observer(() => {
  const { calculatedSum, currency, totalNumberOfEntries } = useCart().cart
  return (
    <Box
      flexDirection="row"
      justifyContent="space-between"
      gap="relatedContentMargin"
      paddingHorizontal="screenPadding"
      paddingTop="containerPaddingMd"
    >
      <Text tx="ticket-cart.total-ticket-count" txOptions={{ count: totalNumberOfEntries }} />
      <Text variant="bodyMdBold" text={getPriceLabel(calculatedSum, currency)} />
    </Box>
  )
})
