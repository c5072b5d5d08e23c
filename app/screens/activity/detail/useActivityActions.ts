/*
 * Builds the list of actions for an activity from the user's rights, in display order. Each entry
 * carries its icon, its label key and a handler that either opens a screen or calls the activity
 * itself.
 */
import { type ActionItem, ActionIcon } from "@/components/ComponentsIndex"
import { type Activity, TooltipId } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { usePush } from "@/utils/navigation/usePush"

/** What the user can do with an activity: the rarest right first. */
export const useActivityActions = (activity: Activity): ActionItem[] => {
  const push = usePush()
  const { account } = useStores().accountService
  const { key: activityKey, accountHasTickets, accountIsAdministrator, isSaved, loggerMeta } = activity

  const tickets: ActionItem = {
    icon: "ticket",
    tx: "activity-detail.action.go-to-tickets",
    onPress: () => {
      // Tells the account that the ticket action was used, before the screen changes. Without an
      // account this is skipped and the tickets still open.
      account?.toggleTooltip(TooltipId.ActivityDetailGoToTicketActionButton)
      push("ticketStack", { screen: "ticketScreen", params: { activityKey } })
    },
  }
  // Both entries hang on the one administrator flag, so they appear and vanish together.
  const administration: ActionItem[] = [
    {
      icon: "pencil-square",
      tx: "activity-detail.action.edit-event",
      onPress: () => {
        push("studDash", { path: `/activities/${activityKey}` })
        logger.recordUserAction("go_to_edit_activity__activity_detail", activityKey, loggerMeta)
      },
    },
    {
      icon: "qr-code",
      tx: "activity-detail.action.go-to-ticket-scanner",
      onPress: () => push("ticketScanner", { activityKey }),
    },
  ]

  // The order is what the user sees. An administrator with a ticket gets five entries: tickets,
  // edit, scanner, save, share. A user with neither right gets just the last two.
  return [
    ...(accountHasTickets ? [tickets] : []),
    ...(accountIsAdministrator ? administration : []),
    {
      icon: ActionIcon.Save,
      tx: "activity-detail.action.save",
      toggled: isSaved,
      onPress: () => void activity.toggleSaveActivity(),
    },
    { icon: ActionIcon.Share, tx: "activity-detail.action.share", onPress: () => void activity.share() },
  ]
}
