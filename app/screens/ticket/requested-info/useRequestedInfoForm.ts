import { useState } from "react"
import { type FieldErrors, useForm } from "react-hook-form"
import { useNavigation } from "@react-navigation/native"
import { useTicketCart } from "@/hooks/HooksIndex"
import type { RequestedInfoForm } from "@/models/cart/RequestedInfoForm"
import type { RequestedInfoListItem } from "@/models/cart/TicketEntryCategoryModel"
import { requestedInfoSchema } from "@/modules/ticket/requestedInfoSchema"
import { resolverOf } from "@/utils/forms/resolverOf"
import { type Answers, getStoredAnswers, toRequestedInfoForm } from "./answers"

const checkForm = resolverOf<RequestedInfoForm>(requestedInfoSchema)

/** A change checks its own question only, of hundreds. To submit, all must pass, also those that no list has drawn yet. */
const isConcerned =
  ([name, ...others]: readonly string[] = []) =>
  ({ ticketType, requestedInfo }: RequestedInfoListItem) =>
    !name || others.length > 0 || name.startsWith(`${ticketType.key}.${requestedInfo.id}.`)

/** Holds the answers for as long as the screen is on its stack, and takes valid ones on to the checkout. */
export const useRequestedInfoForm = (onRefused: (errors: FieldErrors<Answers>) => void) => {
  const { ticketCart } = useTicketCart()
  const navigation = useNavigation()
  const [defaultValues] = useState(() => getStoredAnswers(ticketCart.requestedInfoList))

  const form = useForm<Answers, unknown, RequestedInfoForm>({
    defaultValues,
    shouldFocusError: false,
    resolver: (answers, context, options) => {
      const questions = ticketCart.requestedInfoList.filter(isConcerned(options.names))
      return checkForm(toRequestedInfoForm(questions, answers), context, options as never) as never
    },
  })

  const submit = form.handleSubmit((answers) => {
    // The check leaves them in an order of its own.
    ticketCart.setRequestedInfoAnswers(toRequestedInfoForm(ticketCart.requestedInfoList, answers))
    if (ticketCart.readyForCheckoutWithRequestedInfo) navigation.navigate("checkoutScreen")
  }, onRefused)
  return { form, submit }
}
