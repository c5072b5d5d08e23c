/*
 * Draws what stands above the ticket types: the activity's memberships, if it has some, and the
 * food preferences prompt until the settings flag is set.
 */
import { observer } from "mobx-react-lite"
import { Box } from "@/components/ComponentsIndex"
import { useTicketCart } from "@/hooks/HooksIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { ActivityMembershipsSection } from "@/modules/ModulesIndex"
import { FoodPrefsPrompt } from "./FoodPrefsPrompt"

export const TicketTypeListHeader = observer(() => {
  const { activity } = useTicketCart().ticketCart
  const { beenPromtedForFoodPreferences } = useStores().settingsStore
  // Undefined while the cart has no activity, which counts as having none.
  const hasMemberships = activity?.hasAssociatedMemberships
  // Leaves out the box as well, whose bottom padding would otherwise remain.
  if (beenPromtedForFoodPreferences && !hasMemberships) return null

  return (
    <Box gap="contentMarginLg" paddingBottom="contentMarginSm">
      {hasMemberships && <ActivityMembershipsSection activity={activity} />}
      {!beenPromtedForFoodPreferences && <FoodPrefsPrompt marginHorizontal="screenPadding" />}
    </Box>
  )
})
