/*
 * Asks for an e-mail address and starts the transfer on the ticket once the address is valid. The
 * outcome isn't returned to the form but read from the observed ticket, whose status drives the
 * button, the scroller and the call of onSuccess.
 */
import { yupResolver } from "@hookform/resolvers/yup"
import { useEffect } from "react"
import { Keyboard } from "react-native"
import { FormProvider, useForm } from "react-hook-form"
import { observer } from "mobx-react-lite"
import { object } from "yup"
import { Button, FormField, Text } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import type { Ticket } from "@/models/ModelsIndex"
import { emailSchema } from "@/utils/forms/emailSchema"
import { useFormChange } from "@/utils/forms/useFormChange"
import { TransferTicketScroller } from "./TransferTicketScroller"

const schema = object({ email: emailSchema })

/**
 * Shared with TransferTicketByEmail, so a change here concerns both forms.
 */
export type TransferFormProps = { ticket: Ticket; onSuccess: () => void }

/** Moves a ticket to another student's app. */
export const TransferTicketForm = observer(({ ticket, onSuccess }: TransferFormProps) => {
  const { isGivenAway, transferTicketStatus, transferFailure } = ticket
  const form = useForm({ defaultValues: { email: "" }, resolver: yupResolver(schema) })
  useFormChange(form, ticket.forgetFailedTransfer)
  const submit = form.handleSubmit(({ email }) => {
    // Reads the ticket itself and not the status from the render, as validation takes time and the
    // status may have changed meanwhile. The keyboard's send key gets here without the button, so
    // the button's loading state alone wouldn't stop a second transfer.
    if (ticket.transferTicketStatus === "pending") return
    Keyboard.dismiss()
    // Not awaited, so the form's own submitting state ends before the transfer does.
    void ticket.transferTicket({ email })
  })

  // Needs both, and runs on mount too: a ticket that already meets them calls onSuccess straight
  // away.
  useEffect(() => {
    if (isGivenAway && transferTicketStatus === "done") onSuccess()
  }, [isGivenAway, transferTicketStatus, onSuccess])

  // The field doesn't blur on submit, so a refused address can be corrected with the keyboard
  // still up. A valid one has it closed by submit.
  return (
    <TransferTicketScroller status={transferTicketStatus} textOnError={transferFailure}>
      <Text tx="ticket.transfer.instructions" />
      <FormProvider {...form}>
        <FormField
          name="email"
          labelTx="textfield-label.email"
          keyboardType="email-address"
          autoComplete="email"
          autoCapitalize="none"
          returnKeyType="send"
          returnKeyLabel={translate("button.send")}
          blurOnSubmit={false}
          onSubmitEditing={() => void submit()}
        />
      </FormProvider>
      <Button
        tx="button.send"
        loading={transferTicketStatus === "pending"}
        disabled={transferTicketStatus === "done"}
        onPress={() => void submit()}
      />
    </TransferTicketScroller>
  )
})
