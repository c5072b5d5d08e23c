import { observer } from "mobx-react-lite"
import { Box, Button, Icon, Status, Text } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { getFeedbackLook } from "./getFeedbackLook"
import { TicketDetails } from "./TicketDetails"

type ScanFeedbackProps = { onOverflow: (isOverflowing: boolean) => void }

export const ScanFeedback = observer(({ onOverflow }: ScanFeedbackProps) => {
  const { consumeTicketErrorTxs, morvellsTicket, status } = useStores().ticketScannerService
  const { icon, color, statusVariant } = getFeedbackLook(status)
  const result = status === "successfullyConsumed" ? "success" : "failure"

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
          tx={
            morvellsTicket ? `ticket-scanner.ticket-details.title.${result}` : consumeTicketErrorTxs.titleTx
          }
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
