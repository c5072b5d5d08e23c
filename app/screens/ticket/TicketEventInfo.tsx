/*
 * Shows the activity's title, hosts, start date and place above or beside the tickets. Without an
 * activity, just the failure line can appear. Once the details are there, EventFailure is told
 * "done", so a later failed refresh doesn't replace a place that is already known.
 */
import { observer } from "mobx-react-lite"
import { ActivityHosts, Box, Text } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import type { Activity } from "@/models/ModelsIndex"
import { TICKET_EVENT_INFO_HEIGHT } from "@/modules/ticket/ticketLayout"
import { EventFailure, type EventFailureProps } from "./EventFailure"
import { EventInfoItem, eventInfoLine } from "./EventInfoItem"

/**
 * The other Box props are applied last and win over the defaults: the ticket screen replaces the
 * fixed height with "100%" when the event stands beside the tickets.
 */
type TicketEventInfoProps = Omit<BoxProps, "children"> &
  Omit<EventFailureProps, "children"> & { activity?: Activity }

/** What the tickets are for, as far as the app has come across it. */
export const TicketEventInfo = observer(({ activity, status, retry, ...rest }: TicketEventInfoProps) => (
  <Box
    height={activity && TICKET_EVENT_INFO_HEIGHT}
    paddingHorizontal="screenPadding"
    gap="relatedContentMargin"
    backgroundColor="background"
    {...rest}
  >
    {activity && (
      <>
        <Text text={activity.title} variant="bodyMdBold" {...eventInfoLine} />
        <ActivityHosts activity={activity} />
        <EventInfoItem name="calendar-days" size={20} text={activity.formattedStartDate} />
      </>
    )}
    <EventFailure status={activity?.details ? "done" : status} retry={retry}>
      {activity && <EventInfoItem name="map-pin" size={21} text={activity.details?.location.label} />}
    </EventFailure>
  </Box>
))
