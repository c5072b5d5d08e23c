import { yupResolver } from "@hookform/resolvers/yup"
import { useState } from "react"
import { type FieldErrors, type Resolver, useForm } from "react-hook-form"
import { useNavigation } from "@react-navigation/native"
import type { ObjectSchema } from "yup"
import { useTicketCart } from "@/hooks/HooksIndex"
import type { RequestedInfoForm } from "@/models/cart/RequestedInfoForm"
import { requestedInfoSchema } from "@/modules/ticket/requestedInfoSchema"
import { type Answers, getStoredAnswers, toRequestedInfoForm } from "./answers"

const checkForm = yupResolver(requestedInfoSchema as ObjectSchema<object>) as unknown as Resolver<
  RequestedInfoForm,
  unknown,
  RequestedInfoForm
>

/** Holds the answers for as long as the screen is on its stack, and takes valid ones on to the checkout. */
export const useRequestedInfoForm = (onRefused: (errors: FieldErrors<Answers>) => void) => {
  const { ticketCart } = useTicketCart()
  const navigation = useNavigation()
  const [defaultValues] = useState(() => getStoredAnswers(ticketCart.requestedInfoList))

  const form = useForm<Answers, unknown, RequestedInfoForm>({
    defaultValues,
    shouldFocusError: false,
    resolver: (answers, context, options) =>
      checkForm(
        toRequestedInfoForm(ticketCart.requestedInfoList, answers),
        context,
        options as never,
      ) as never,
  })

  const submit = form.handleSubmit((answers) => {
    ticketCart.setRequestedInfoAnswers(answers)
    if (ticketCart.readyForCheckoutWithRequestedInfo) navigation.navigate("checkoutScreen")
  }, onRefused)
  return { form, submit }
}
