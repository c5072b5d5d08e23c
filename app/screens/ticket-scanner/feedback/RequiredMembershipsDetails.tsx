/*
 * Lists the memberships a ticket asks for, in one of two forms. A holder of the type "email" gets
 * a heading, a note and the bare names. In the other cases each name comes with its status.
 */
import { observer } from "mobx-react-lite"
import { Box, ListItem, Status, Text } from "@/components/ComponentsIndex"
import type { MorvellsTicket } from "@/models/ModelsIndex"

const texts = "ticket-scanner.ticket-details.unverified-required-memberships"

/** The memberships that the ticket requires. Those of somebody outside the app can't be looked up. */
export const RequiredMembershipsDetails = observer(({ ticket }: { ticket: MorvellsTicket }) => {
  const { requiredMemberships, ticketHolder } = ticket
  // Covers both a missing and an empty list.
  if (!requiredMemberships?.length) return null

  // A ticket without a holder also takes this branch, since undefined differs from "email".
  if (ticketHolder?.type !== "email")
    return requiredMemberships.map(({ membershipTypeName, statusLabel }, index) => (
      <ListItem
        key={index}
        icon="identification"
        title={membershipTypeName}
        subtitle={statusLabel}
        subtitleProps={{ numberOfLines: 0 }}
      />
    ))

  // The count lets the translations choose between singular and plural.
  const txOptions = { count: requiredMemberships.length }
  return (
    <>
      <Text role="heading" variant="bodyMdBold" tx={`${texts}.title`} txOptions={txOptions} />
      <Status multiline removeDot tx={`${texts}.information`} txOptions={txOptions} />
      <Box marginLeft="contentMarginMd" gap="contentMarginSm">
        {requiredMemberships.map(({ membershipTypeName }, index) => (
          <ListItem key={index} icon="identification" title={membershipTypeName} />
        ))}
      </Box>
    </>
  )
})
