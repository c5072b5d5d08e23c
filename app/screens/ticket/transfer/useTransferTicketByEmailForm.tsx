/*
 * Ties the e-mail form to a ticket: valid fields go to the ticket's transfer, and the caller gets
 * the form as a component together with its submit.
 */
import { yupResolver } from "@hookform/resolvers/yup"
import { useCallback } from "react"
import { Keyboard } from "react-native"
import { FormProvider, useForm } from "react-hook-form"
import type { Ticket } from "@/models/ModelsIndex"
import { useFormChange } from "@/utils/forms/useFormChange"
import { TransferTicketByEmailFields } from "./TransferTicketByEmailFields"
import { transferTicketByEmailSchema } from "./transferTicketByEmailSchema"

const defaultValues = { firstName: "", lastName: "", email: "", emailConfirmation: "", foodPreferences: null }

export const useTransferTicketByEmailForm = (ticket: Ticket) => {
  const form = useForm({ defaultValues, resolver: yupResolver(transferTicketByEmailSchema) })
  useFormChange(form, ticket.forgetFailedTransfer)

  const submit = form.handleSubmit((recipient) => {
    // A second tap while the transfer is under way must not start another one.
    if (ticket.transferTicketByEmailStatus === "pending") return
    Keyboard.dismiss()
    void ticket.transferTicketByEmail(recipient)
  })
  // Memoised because a new function would be a new component type to React, which would mount the
  // fields afresh and lose the focus.
  const TransferTicketByEmailForm = useCallback(
    () => (
      <FormProvider {...form}>
        <TransferTicketByEmailFields />
      </FormProvider>
    ),
    [form],
  )
  return { TransferTicketByEmailForm, submit }
}
