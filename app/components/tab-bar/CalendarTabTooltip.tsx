/*
 * Wraps the calendar tab's content in a tooltip that the UI store shows and the account dismisses.
 * As an observer, it redraws when the store's flag changes.
 */
import type { ReactElement } from "react"
import { observer } from "mobx-react-lite"
import { useHasSheet } from "@/components/sheet/openSheets"
import { Tooltip } from "@/components/tooltip/Tooltip"
import { TooltipId } from "@/models/account/TooltipId"
import { useStores } from "@/models/root-store/RootStoreIndex"

/** Points to the calendar tab until the student dismisses it, once for each account. */
export const CalendarTabTooltip = observer(({ children }: { children: ReactElement }) => {
  // An open sheet hides the tooltip without dismissing it: the tooltip returns after the sheet if
  // the flag still holds.
  const hasSheet = useHasSheet()
  // The account may be absent, and a dismissal then does nothing.
  const { uiStore, accountService } = useStores()
  return (
    <Tooltip
      visible={uiStore.showCalendarTabTooltip && !hasSheet}
      onDismiss={() => accountService.account?.toggleTooltip(TooltipId.CalendarTab)}
      tx="tooltip.calendar-tab"
      modalHostName="tabbarTooltip"
      yOffset={-5}
      recordId="calendar_tab_tooltip"
    >
      {children}
    </Tooltip>
  )
})
