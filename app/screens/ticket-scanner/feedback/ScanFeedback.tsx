/*
 * Shows the result of a scan: a coloured title, then either the ticket with its details or an
 * error message. The scanner service's status picks the look from scanOutcomes, and its ticket
 * decides which of the two follows. The undo button only starts the undo, on the ticket itself.
 */
import { observer } from "mobx-react-lite"
import { Box, Button, Icon, Status, Text } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { scanOutcomes } from "../scanOutcomes"
import { TicketDetails } from "./TicketDetails"

/**
 * Passed on to TicketDetails, which does the measuring; without a ticket it isn't called.
 */
type ScanFeedbackProps = { onOverflow: (isOverflowing: boolean) => void }

export const ScanFeedback = observer(({ onOverflow }: ScanFeedbackProps) => {
  const { consumeTicketErrorTxs, morvellsTicket, status } = useStores().ticketScannerService
  const outcome = scanOutcomes[status]
  // A status without an entry in the table has nothing to show.
  if (!outcome) return null
  // An outcome with a title of its own keeps it, and one that leaves it undefined takes the title
  // from the error texts.
  const { icon, color, statusVariant, titleTx = consumeTicketErrorTxs.titleTx } = outcome

  return (
    <Box
      paddingHorizontal="screenPadding"
      paddingBottom={morvellsTicket?.isUndoConsumable ? undefined : "contentMarginSm"}
      gap="relatedContentMargin"
    >
      <Box flexDirection="row" alignItems="center" justifyContent="center" gap="relatedContentMargin">
        <Icon name={icon} solid size={24} color={color} />
        <Text
          role="heading"
          variant="bodyLgBold"
          textAlign="center"
          numberOfLines={2}
          flexShrink={1}
          color={color}
          tx={titleTx}
        />
      </Box>
      {morvellsTicket ? (
        <>
          <Status
            alignSelf="center"
            variant={statusVariant}
            text={morvellsTicket.formattedStatusUpdateTimestamp}
          />
          <TicketDetails ticket={morvellsTicket} onOverflow={onOverflow} />
          {morvellsTicket.isUndoConsumable && (
            <Button
              variant="destructive"
              tx="ticket-scanner.ticket-details.unconsume-ticket.button-text"
              onPress={() => morvellsTicket.initUndoConsume()}
            />
          )}
        </>
      ) : (
        <Text textAlign="center" tx={consumeTicketErrorTxs.messageTx} />
      )}
    </Box>
  )
})
