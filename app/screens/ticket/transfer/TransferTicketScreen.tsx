import { useFocusEffect, useNavigation } from "@react-navigation/native"
import { useCallback, useEffect } from "react"
import { ScrollView } from "react-native"
import { observer } from "mobx-react-lite"
import { DetailHeader, NoDataView, Screen } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { flexStyles } from "@/theme/ThemeIndex"
import { TransferTicketByEmail } from "./TransferTicketByEmail"
import { TransferTicketForm } from "./TransferTicketForm"

/** Gives a ticket away: to another student's app or, where that is switched off, by e-mail. */
export const TransferTicketScreen = observer(() => {
  const navigation = useNavigation()
  const { ticketStore } = useStores()
  const ticket = ticketStore.ticketInTransfer
  // What has failed before the student's eyes is no news once they have left.
  useFocusEffect(useCallback(() => () => ticketStore.ticketInTransfer?.forgetFailedTransfer(), [ticketStore]))
  // Not before the screen has gone, or it would show itself without a ticket on its way out.
  useEffect(() => () => ticketStore.setTicketInTransfer(undefined), [ticketStore])

  const leave = useCallback(() => {
    if (navigation.isFocused()) navigation.goBack()
  }, [navigation])

  const Form = __FLAGS__.TRANSFER_TICKET ? TransferTicketForm : TransferTicketByEmail
  return (
    <Screen>
      <DetailHeader modal headerTx="ticket.transfer.title" />
      {ticket && !ticket.isGivenAwayElsewhere ? (
        <Form ticket={ticket} onSuccess={leave} />
      ) : (
        <ScrollView contentContainerStyle={flexStyles.grow}>
          <NoDataView
            icon="ticket"
            tx="ticket.transfer.placeholder"
            status={ticket && "error"}
            error={ticket?.transferFailure}
          />
        </ScrollView>
      )}
    </Screen>
  )
})
