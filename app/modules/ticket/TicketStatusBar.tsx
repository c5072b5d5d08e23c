/*
 * Draws a coloured bar with a label for a ticket that is no longer "consumable", and nothing for
 * one that is. The look is found by status in a table, and a ticket transferred by email gets a
 * taller bar with the recipient and the time of sending.
 */
import dayjs from "dayjs"
import { observer } from "mobx-react-lite"
import { Box, Text } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import type { Ticket } from "@/models/ModelsIndex"
import { capitalizeFirstLetter } from "@/utils/capitalizeFirstLetter"
import { useTicketItemContext } from "./TicketItemContext"

/**
 * Kept apart because both kinds of transfer share it, and the email lines take their text colour
 * from it.
 */
const transferred = {
  tx: "ticket.status.label.transferred",
  color: "ticketStatusBarLabelTransferred",
  backgroundColor: "ticketStatusBarBackgroundTransferred",
} as const

/**
 * Needs an entry for every status except "consumable", which returns before the lookup.
 */
const looks = {
  consumed: {
    tx: "ticket.status.label.consumed",
    color: "ticketStatusBarLabelConsumed",
    backgroundColor: "ticketStatusBarBackgroundConsumed",
  },
  expired: {
    tx: "ticket.status.label.expired",
    color: "ticketStatusBarLabelExpired",
    backgroundColor: "ticketStatusBarBackgroundExpired",
  },
  refunded: {
    tx: "ticket.status.label.refunded",
    color: "ticketStatusBarLabelRefunded",
    backgroundColor: "ticketStatusBarBackgroundRefunded",
  },
  transferred,
  emailTransferred: transferred,
} as const

const EmailTransferInfo = observer(({ ticket }: { ticket: Ticket }) => {
  const sent = dayjs(ticket.emailTransferredAt)
  // Some locales of dayjs, Swedish among them, write weekdays in lower case, so the first letter
  // is raised.
  const date = capitalizeFirstLetter(sent.format("ddd D MMM"))
  // Both lines are held to a single row, because the bar has a fixed height.
  const look = { variant: "bodySm", lineHeight: 16.9, color: transferred.color, numberOfLines: 1 } as const
  return (
    <>
      <Text
        tx="ticket.status.info.email-transferred-to"
        txOptions={{ email: ticket.emailTransferredTo ?? "" }}
        {...look}
      />
      <Text
        tx="ticket.status.info.email-transferred-on"
        txOptions={{ date, time: sent.format("HH:mm") }}
        {...look}
      />
    </>
  )
})

/** Says why a ticket can't be used any more. */
export const TicketStatusBar = observer((props: Omit<BoxProps, "children">) => {
  const { ticket } = useTicketItemContext()
  if (ticket.status === "consumable") return null

  // The early return has narrowed the status, so the lookup always finds an entry.
  const { tx, color, backgroundColor } = looks[ticket.status]
  // The label's 26 and two lines of 16.9 make 59.8, which fits into 68 but not into 40. The larger
  // bottom margin is spread after the props, so here it wins over the caller's.
  const isSentByEmail = ticket.status === "emailTransferred"
  return (
    <Box
      alignItems="center"
      justifyContent="center"
      height={isSentByEmail ? 68 : 40}
      backgroundColor={backgroundColor}
      {...props}
      {...(isSentByEmail && { marginBottom: "containerPaddingLg" })}
    >
      <Text tx={tx} variant="bodyLgBold" lineHeight={26} color={color} />
      {isSentByEmail && <EmailTransferInfo ticket={ticket} />}
    </Box>
  )
})
