/*
 * Draws one cart item as a line with its count, name and gross price, and under it a SummaryRow
 * for the discount and one for the price increment, each left out when its amount is zero. Both
 * amounts are expected without a sign, as the minus or plus is put before the label here.
 */
import { Box, Text } from "@/components/ComponentsIndex"
import { type CartSummaryItem, getPriceLabel } from "@/models/ModelsIndex"

import { SummaryRow } from "./SummaryRow"

/** One line of the order. */
export const CheckoutSummaryCard = ({ item }: { item: CartSummaryItem }) => {
  const { count, currency, discount, grossPrice, name, priceIncrement } = item
  return (
    <Box gap="relatedContentMarginSm">
      <Box flexDirection="row" gap="relatedContentMargin">
        <Text variant="bodyMdBold" text={`${count}x`} />
        <Text variant="bodyMdBold" text={name} flex={1} />
        <Text text={getPriceLabel(grossPrice, currency)} />
      </Box>
      {discount !== 0 && (
        <SummaryRow
          tx="checkout.summary.discout-row:label"
          price={`-${getPriceLabel(discount, currency)}`}
          color="textAlert"
        />
      )}
      {priceIncrement !== 0 && (
        <SummaryRow
          tx="checkout.summary.additional-costs-row:label"
          price={`+${getPriceLabel(priceIncrement, currency)}`}
        />
      )}
    </Box>
  )
}
