/*
 * Draws a card for each question in the cart's list, all sharing one form through FormProvider.
 * The button submits that form: valid answers go into the cart, which decides whether the checkout
 * opens, and refused ones scroll the list to a question with an error.
 */
import { useRef } from "react"
import { FormProvider } from "react-hook-form"
import { observer } from "mobx-react-lite"
import { DetailHeader, RequestedInfoCard, Screen, StatusBar } from "@/components/ComponentsIndex"
import { QuestionList, type QuestionListHandle } from "@/components/form/QuestionList"
import { useTicketCart } from "@/hooks/HooksIndex"
import type { RequestedInfoListItem } from "@/models/cart/TicketEntryCategoryModel"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import { FormButtonStack } from "./FormButtonStack"
import { useRequestedInfoForm } from "./useRequestedInfoForm"

/**
 * Joins both keys, as the answers too are filed by ticket type and then by question.
 */
const getKey = ({ ticketType, requestedInfo }: RequestedInfoListItem) => ticketType.key + requestedInfo.id

/** The organiser's questions about the tickets in the cart. */
export const RequestedInfoScreen = observer(() => {
  const { ticketCart } = useTicketCart()
  const { requestedInfoList, totalNumberOfEntries, resetHasSubmittedRequestedInfo } = ticketCart
  const list = useRef<QuestionListHandle>(null)
  const { form, submit } = useRequestedInfoForm((errors) => {
    // Searches in list order, so the topmost faulty card is found whatever the order of the
    // errors. If the third and fifth items have errors, the index is 2.
    const index = requestedInfoList.findIndex(
      ({ ticketType, requestedInfo }) => errors[ticketType.key]?.[requestedInfo.id],
    )
    list.current?.scrollTo(index)
  })
  // Runs on focus and not on mount, since the screen can stay mounted below the checkout and be
  // returned to.
  useNavigationEvents("focus", () => resetHasSubmittedRequestedInfo(), [resetHasSubmittedRequestedInfo])

  return (
    <Screen>
      <DetailHeader headerTx="requested-info-screen.header-text" />
      <StatusBar
        tx="requested-info-screen.tickets-still-not-reserved:info-text"
        txOptions={{ count: totalNumberOfEntries }}
      />
      <FormProvider {...form}>
        <QuestionList
          ref={list}
          data={requestedInfoList}
          keyExtractor={getKey}
          renderItem={({ item }) => <RequestedInfoCard requestedInfoListItem={item} />}
        />
      </FormProvider>
      <FormButtonStack onSubmit={submit} />
    </Screen>
  )
})
