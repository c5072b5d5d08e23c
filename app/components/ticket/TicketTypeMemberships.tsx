/*
 * Draws the logos of the required memberships as one button, with a badge while the account isn't
 * eligible. A press runs the caller's handler if there is one; otherwise it opens the single
 * membership's screen, or the list when there are several. The combination type picks the wording
 * of both the badge and the list's header.
 */
import { observer } from "mobx-react-lite"
import { AvatarGroup } from "@/components/avatar/AvatarGroup"
import { Badge } from "@/components/badge/Badge"
import { Pressable } from "@/components/pressable/Pressable"
import type { RequiredMemberships } from "@/models/ticket/RequiredMembershipsModel"
import { usePush } from "@/utils/navigation/usePush"

type TicketTypeMembershipsProps = { requiredMemberships: RequiredMemberships; onPress?: () => void }

/** The memberships that a ticket type requires, and whether the student lacks any. */
export const TicketTypeMemberships = observer(
  ({ requiredMemberships, onPress }: TicketTypeMembershipsProps) => {
    const { accountIsEligible, combinationType, membershipTypes } = requiredMemberships
    const push = usePush()

    const openMemberships = () => {
      // The route is given keys, not the models themselves.
      const membershipTypeKeys = membershipTypes.map(({ key }) => key)
      const [membershipTypeKey] = membershipTypeKeys
      // An empty list has no first key, and the press then leads nowhere.
      if (!membershipTypeKey) return
      if (membershipTypeKeys.length === 1) return push("membershipDetail", { membershipTypeKey })
      // As a constant the key keeps its template type, which can be checked against the known
      // translation keys.
      const headerTx = `memberships-screen.required-memberships-${combinationType}-header-text` as const
      push("memberships", { membershipTypeKeys, headerTx })
    }

    return (
      <Pressable
        role="button"
        aria-label={membershipTypes.map(({ name }) => name).join(", ")}
        flexDirection="row"
        flexWrap="wrap"
        alignItems="center"
        gap="relatedContentMargin"
        hitSlop={6}
        onPress={onPress ?? openMemberships}
      >
        <AvatarGroup
          size={32}
          avatars={membershipTypes.map(({ key, logo }) => ({ source: logo.get("sm"), recyclingKey: key }))}
        />
        {!accountIsEligible && (
          <Badge
            size="sm"
            labelTx={`ticket-cart.membership-required:label.${combinationType}`}
            labelTxOptions={{ count: membershipTypes.length }}
          />
        )}
      </Pressable>
    )
  },
)
