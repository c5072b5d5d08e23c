/*
 * Lists the memberships that belong to a ticket in a section of their own, with a title above and
 * one row for each. The section takes plain props instead of reading the ticket's context, so
 * TicketItem decides whether it appears at all.
 */
import { observer } from "mobx-react-lite"
import { Box, MembershipLogo, Text } from "@/components/ComponentsIndex"
import type { TicketMembership } from "@/models/ModelsIndex"
import { PerforatedBox } from "./PerforatedBox"
import { TICKET_ITEM_PADDING, TICKET_SECTION_TITLE_BOTTOM_MARGIN } from "./ticketLayout"
import { TicketSectionTitle } from "./TicketSectionTitle"

/**
 * The text column takes the width that the logo leaves. The member's name is optional, and its
 * line is dropped when there is none.
 */
const TicketMembershipItem = observer(({ membership }: { membership: TicketMembership }) => (
  <Box flexDirection="row" alignItems="center" gap="relatedContentMargin">
    <MembershipLogo logoUrl={membership.logoUrl} />
    <Box flex={1} gap="xxs">
      <Text text={membership.name} fontSize={14} lineHeight={21} />
      {membership.memberName && <Text text={membership.memberName} fontSize={18} lineHeight={24} />}
    </Box>
  </Box>
))

/**
 * perforateBottom is false when the answers follow below. Rows are keyed by their position, so the
 * same membership twice causes no clash of keys.
 */
type TicketMembershipsProps = { memberships: readonly TicketMembership[]; perforateBottom: boolean }

/** Whoever checks the ticket may want to see these as well. */
export const TicketMemberships = observer(({ memberships, perforateBottom }: TicketMembershipsProps) => (
  <PerforatedBox perforateBottom={perforateBottom} padding={TICKET_ITEM_PADDING}>
    <TicketSectionTitle
      titleTx="ticket.section-title.memberships"
      marginBottom={TICKET_SECTION_TITLE_BOTTOM_MARGIN}
    />
    <Box gap="ml">
      {memberships.map((membership, index) => (
        <TicketMembershipItem key={index} membership={membership} />
      ))}
    </Box>
  </PerforatedBox>
))
