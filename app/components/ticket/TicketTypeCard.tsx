/*
 * Draws one ticket type with its status, name, price and required memberships, beside a counter
 * for the cart. The cart entry supplies the ticket type, the count and the actions that change it,
 * and the observer redraws the card when the values it reads change. The counter is built first,
 * so that it can stand alone or inside the tooltip.
 */
import { observer } from "mobx-react-lite"
import { Box, type BoxProps } from "@/components/box/Box"
import { Counter } from "@/components/counter/Counter"
import { Text } from "@/components/text/Text"
import type { TicketEntryCategory } from "@/models/cart/TicketEntryCategoryModel"
import { SEPARATOR_WIDTH } from "@/theme/ThemeIndex"
import { CounterTooltip } from "./CounterTooltip"
import { TicketTypeMemberships } from "./TicketTypeMemberships"
import { TicketTypePrice } from "./TicketTypePrice"
import { TicketTypeStatusBar } from "./TicketTypeStatusBar"

type TicketTypeCardProps = Omit<BoxProps, "children"> & {
  ticketEntryCategory: TicketEntryCategory
  /** Draws a line above the card. */
  separator?: boolean
  /** Explains the counter. */
  showTooltip?: boolean
  /** Replaces the opening of the required memberships. */
  onMembershipsPress?: () => void
}

/** A ticket type on sale, and how many of it are in the cart. */
export const TicketTypeCard = observer((props: TicketTypeCardProps) => {
  const { ticketEntryCategory, separator = false, showTooltip = false, onMembershipsPress, ...rest } = props
  // The two actions are called without their object later on, so they must not depend on this.
  const { ticketType, numberOfEntries, addEntry, removeEntry } = ticketEntryCategory
  // An entry may have no ticket type, and then nothing is drawn, not even the frame.
  if (!ticketType) return null

  const { key, name, description, requiredMemberships, canBeAddedToCart } = ticketType
  // With 2 in the cart and no more to be had, onIncrement is undefined but the counter stays
  // enabled, so that both can be taken out. At 0 it is disabled altogether. The arrow functions
  // keep the counter's own arguments from reaching the actions.
  const counter = (
    <Counter
      role="group"
      aria-label={name}
      count={numberOfEntries}
      // What has sold out meanwhile can still be taken out.
      disabled={!canBeAddedToCart && numberOfEntries === 0}
      onIncrement={canBeAddedToCart ? () => addEntry() : undefined}
      onDecrement={() => removeEntry()}
    />
  )

  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="contentMarginMd"
      marginHorizontal="screenPadding"
      paddingVertical="containerPaddingLg"
      borderTopWidth={separator ? SEPARATOR_WIDTH : 0}
      borderTopColor="separator"
      {...rest}
    >
      <Box flex={1} gap="relatedContentMargin">
        <TicketTypeStatusBar key={key} ticketType={ticketType} />
        <Text role="heading" text={name} variant="bodyMdBold" />
        {description ? <Text text={description} variant="bodySm" /> : null}
        <TicketTypePrice ticketType={ticketType} />
        {requiredMemberships && requiredMemberships.membershipTypeCount > 0 && (
          <TicketTypeMemberships requiredMemberships={requiredMemberships} onPress={onMembershipsPress} />
        )}
      </Box>
      {showTooltip ? <CounterTooltip>{counter}</CounterTooltip> : counter}
    </Box>
  )
})
