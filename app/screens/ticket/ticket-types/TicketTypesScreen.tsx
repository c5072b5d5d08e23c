/*
 * Lists the cart's ticket categories with a card each, above the buttons that lead on. The hooks
 * work on the same cart: one takes out withdrawn tickets, another picks the single card that may
 * carry a tooltip.
 */
import { observer } from "mobx-react-lite"
import { Box, DetailHeader, List, ModalHost, Screen, TicketTypeCard } from "@/components/ComponentsIndex"
import { useTicketCart } from "@/hooks/HooksIndex"
import { useActivity } from "@/hooks/data/useActivity"
import { FoodPrefsSuccessFeedback } from "./FoodPrefsSuccessFeedback"
import { SummaryButtonStack } from "./SummaryButtonStack"
import { TicketTypeListHeader } from "./TicketTypeListHeader"
import { useRemoveWithdrawnTickets } from "./useRemoveWithdrawnTickets"
import { useTooltipKey } from "./useTooltipKey"

/** The first step of the ticket checkout: how many tickets of which type. */
export const TicketTypesScreen = observer(() => {
  const { ticketCart } = useTicketCart()
  // Called for its effect alone, as the result is dropped.
  useActivity(ticketCart.meta.hostKey, { refreshOnFocusInterval: 0 })
  useRemoveWithdrawnTickets()
  // Also given to the list as extraData, since rows needn't redraw for a value that only
  // renderItem closes over.
  const tooltipKey = useTooltipKey()

  // The tooltip shows only within one point of the top: an offset of 0.4 keeps it, while 12 hides
  // it, and so does an overscroll of -12.
  return (
    <Screen>
      <DetailHeader headerTx="ticket-cart.header-text" removeBorder />
      <Box flex={1}>
        <List
          data={ticketCart.entryCategoriesByStatusAndName}
          renderItem={({ item, index }) => (
            <TicketTypeCard
              ticketEntryCategory={item}
              separator={index > 0}
              showTooltip={item.key === tooltipKey}
            />
          )}
          extraData={tooltipKey}
          removeSeparator
          ListHeaderComponent={<TicketTypeListHeader />}
          ListEmptyComponent={NoCards}
          onScroll={({ nativeEvent }) =>
            ticketCart.setShowCounterTooltip(Math.abs(nativeEvent.contentOffset.y) < 1)
          }
        />
        <FoodPrefsSuccessFeedback />
      </Box>
      <SummaryButtonStack />
      <ModalHost name="ticket-cart-modal" />
    </Screen>
  )
})

/**
 * Draws nothing for an empty list. Declared outside the screen, it stays the same component type
 * on every render.
 */
const NoCards = () => null
