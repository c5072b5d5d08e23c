import type { ReactElement } from "react"
import { observer } from "mobx-react-lite"
import { Tooltip } from "@/components/tooltip/Tooltip"
import { useTicketCart } from "@/hooks/cart/useCart"
import { TooltipId } from "@/models/account/TooltipId"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"

/** Tells, once for each account, that tickets can be put in the cart before their release. */
export const CounterTooltip = observer(({ children }: { children: ReactElement }) => {
  const { accountService, settingsStore } = useStores()
  const { account } = accountService
  const { ticketCart } = useTicketCart()
  const dismiss = () => account?.toggleTooltip(TooltipId.TicketTypeCardCounter)
  useNavigationEvents("blur", dismiss, [account])

  return (
    <Tooltip
      // The bubble is placed once, and moves only with the prompt above the list.
      key={String(settingsStore.beenPromtedForFoodPreferences)}
      visible={Boolean(ticketCart.showCounterTooltip && account?.config.showTicketCounterTooltip)}
      tx="ticket-cart.ticket-type-card.counter-tooltip"
      recordId="test"
      modalHostName="ticket-cart-modal"
      onDismiss={dismiss}
    >
      {children}
    </Tooltip>
  )
})
