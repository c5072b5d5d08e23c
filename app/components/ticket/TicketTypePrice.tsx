/*
 * Draws the list price alone, or struck through with the net price after it. The second form needs
 * both an eligible account and an applied discount: without eligibility only the list price shows.
 */
import { observer } from "mobx-react-lite"
import { Text } from "@/components/text/Text"
import { translate } from "@/i18n/I18nIndex"
import type { TicketType } from "@/models/ticket/TicketTypeModel"

/** A ticket type's price, and what its buyer pays as a member. */
export const TicketTypePrice = observer(({ ticketType }: { ticketType: TicketType }) => {
  const { accountIsEligible, hasAppliedDiscount, priceLabels } = ticketType
  if (!accountIsEligible || !hasAppliedDiscount) return <Text text={priceLabels.listPriceLabel} />
  // One outer text lets both prices flow and wrap as a single paragraph.
  return (
    <Text>
      <Text text={priceLabels.listPriceLabel} textDecorationLine="line-through" />
      {"   "}
      <Text color="textAlert">
        {priceLabels.netPriceLabel} {translate("ticket-cart.membership-discounted-price-label")}
      </Text>
    </Text>
  )
})
