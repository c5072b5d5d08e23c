import { ScrollView } from "react-native"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { observer } from "mobx-react-lite"
import { ListItem } from "@/components/ComponentsIndex"
import type { MorvellsTicket } from "@/models/ModelsIndex"
import { spacing } from "@/theme/ThemeIndex"
import { RequiredMembershipsDetails } from "./RequiredMembershipsDetails"
import { UNSAFE_MAX_TICKET_DETAILS_HEIGHT } from "./ticketDetailsHeight"

export const TicketDetails = observer(({ ticket }: { ticket: MorvellsTicket }) => {
  const { bottom } = useSafeAreaInsets()
  const { ticketHolder } = ticket
  return (
    <ScrollView
      nestedScrollEnabled
      alwaysBounceVertical={false}
      style={{ maxHeight: UNSAFE_MAX_TICKET_DETAILS_HEIGHT - bottom }}
      contentContainerStyle={{ gap: spacing.contentMarginSm }}
    >
      {ticketHolder && <ListItem icon="user" title={ticketHolder.name} subtitle={ticketHolder.email} />}
      <ListItem icon="ticket" title={ticket.activityTitle} subtitle={ticket.ticketTypeName} />
      <RequiredMembershipsDetails ticket={ticket} />
    </ScrollView>
  )
})
