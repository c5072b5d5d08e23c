/*
 * Shows the state of an e-mail ticket transfer as plain text: its key from the route, whether it
 * is loading, and its e-mail address.
 */
import { observer } from "mobx-react-lite"
import { Box, DetailHeader, Screen, Text } from "@/components/ComponentsIndex"
import { useEmailTicketTransfer } from "@/hooks/data/DataHooksIndex"
import type { AnyParamList } from "@/utils/navigation/routes"

type ClaimEmailTicketTransferScreenProps = { route: { params: AnyParamList["claimTicket"] } }

export const ClaimEmailTicketTransferScreen = observer(({ route }: ClaimEmailTicketTransferScreenProps) => {
  const { emailTicketTransferKey } = route.params
  const { emailTicketTransfer, loading } = useEmailTicketTransfer(emailTicketTransferKey)
  // Until the hook returns a transfer, the e-mail line ends after its label. The lines share one
  // Text, parted by line breaks.
  const lines = [
    `EmailTicketTransferKey: ${emailTicketTransferKey}`,
    `IsLoading: ${loading}`,
    `Email: ${emailTicketTransfer?.email ?? ""}`,
  ]
  return (
    <Screen>
      <DetailHeader headerText="Claim Ticket" hasChin />
      <Box padding="screenPadding">
        <Text text={lines.join("\n")} />
      </Box>
    </Screen>
  )
})
