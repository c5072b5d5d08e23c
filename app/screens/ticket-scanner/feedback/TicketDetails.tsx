/*
 * Shows a ticket's holder, activity and required memberships in a scroll view of limited height,
 * and reports whether they overflow it.
 */
import { ScrollView } from "react-native"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { observer } from "mobx-react-lite"
import { ListItem } from "@/components/ComponentsIndex"
import type { MorvellsTicket } from "@/models/ModelsIndex"
import { spacing } from "@/theme/ThemeIndex"
import { RequiredMembershipsDetails } from "./RequiredMembershipsDetails"
import { UNSAFE_MAX_TICKET_DETAILS_HEIGHT } from "./ticketDetailsHeight"

type TicketDetailsProps = { ticket: MorvellsTicket; onOverflow: (isOverflowing: boolean) => void }

export const TicketDetails = observer(({ ticket, onOverflow }: TicketDetailsProps) => {
  // The bottom inset comes off the limit: from a limit of 300 and an inset of 34, 266 remain.
  // Content of exactly 266 doesn't overflow, 267 does. The style and the overflow check must share
  // this value, or the report would no longer match what can be scrolled.
  const maxHeight = UNSAFE_MAX_TICKET_DETAILS_HEIGHT - useSafeAreaInsets().bottom
  const { ticketHolder } = ticket
  return (
    <ScrollView
      nestedScrollEnabled
      alwaysBounceVertical={false}
      onContentSizeChange={(_, height) => onOverflow(height > maxHeight)}
      style={{ maxHeight, marginTop: spacing.relatedContentMargin }}
      contentContainerStyle={{ gap: spacing.contentMarginSm }}
    >
      {ticketHolder && <ListItem icon="user" title={ticketHolder.name} subtitle={ticketHolder.email} />}
      <ListItem icon="ticket" title={ticket.activityTitle} subtitle={ticket.ticketTypeName} />
      <RequiredMembershipsDetails ticket={ticket} />
    </ScrollView>
  )
})
