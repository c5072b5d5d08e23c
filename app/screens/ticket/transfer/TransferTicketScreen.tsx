import { useNavigation } from "@react-navigation/native"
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
  const rootStore = useStores()
  const ticket = rootStore.ticketStore.ticketInTransfer
  // Not before the screen has gone, or it would show itself without a ticket on its way out.
  useEffect(() => () => rootStore.ticketStore.setTicketInTransfer(undefined), [rootStore])

  const leave = useCallback(() => {
    if (navigation.isFocused()) navigation.goBack()
  }, [navigation])

  const Form = __FLAGS__.TRANSFER_TICKET ? TransferTicketForm : TransferTicketByEmail
  return (
    <Screen>
      <DetailHeader modal headerTx="ticket.transfer.title" />
      {ticket ? (
        <Form ticket={ticket} onSuccess={leave} />
      ) : (
        <ScrollView contentContainerStyle={flexStyles.grow}>
          <NoDataView icon="ticket" tx="ticket.transfer.placeholder" />
        </ScrollView>
      )}
    </Screen>
  )
})
