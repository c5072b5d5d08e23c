import { useFocusEffect } from "@react-navigation/native"
import { useCallback } from "react"
import { TooltipId } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

/** A student who has seen the calendar tab needs no tooltip that points to it. */
export const useCalendarTabTooltipToggler = () => {
  const { accountService } = useStores()

  useFocusEffect(
    useCallback(() => {
      accountService.account?.toggleTooltip(TooltipId.CalendarTab)
    }, [accountService]),
  )
}
