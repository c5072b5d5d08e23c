/*
 * Builds the header's buttons for the activity that the screen provides. There are two components
 * because a hook can't be called conditionally: useTicketsByActivity sits in the one that is
 * mounted for activities with tickets, and both end in the same Actions.
 */
import { observer } from "mobx-react-lite"
import { CoverImageHeaderActions } from "@/components/ComponentsIndex"
import { useTicketsByActivity } from "@/hooks/data/DataHooksIndex"
import { isActivityWithTickets } from "@/models/ModelsIndex"
import { useScreenActivity } from "@/modules/ModulesIndex"
import { useActivityActions } from "./useActivityActions"

/**
 * Without tickets the flag is left undefined, so the header is given no loading state.
 */
const Actions = observer(({ loadingActivityTickets }: { loadingActivityTickets?: boolean }) => (
  <CoverImageHeaderActions
    actions={{ items: useActivityActions(useScreenActivity()) }}
    loading={loadingActivityTickets}
  />
))
Actions.displayName = "ActivityDetailScreenActions"

const ActionsWithTickets = observer(() => (
  <Actions loadingActivityTickets={useTicketsByActivity(useScreenActivity().key).loading} />
))
ActionsWithTickets.displayName = "ActivityWithTicketsDetailScreenActions"

export const ActivityDetailScreenActions = observer(() =>
  isActivityWithTickets(useScreenActivity()) ? <ActionsWithTickets /> : <Actions />,
)
