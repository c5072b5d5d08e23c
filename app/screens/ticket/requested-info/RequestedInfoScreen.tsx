import { useRef } from "react"
import { FlatList, StyleSheet } from "react-native"
import { FormProvider } from "react-hook-form"
import { observer } from "mobx-react-lite"
import { DetailHeader, RequestedInfoCard, Screen, StatusBar } from "@/components/ComponentsIndex"
import { useTicketCart } from "@/hooks/HooksIndex"
import type { RequestedInfoListItem } from "@/models/cart/TicketEntryCategoryModel"
import { KeyboardAwareScroller } from "@/platform/keyboard/KeyboardAwareScroller"
import { spacing } from "@/theme/ThemeIndex"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import { FormButtonStack } from "./FormButtonStack"
import { useRequestedInfoForm } from "./useRequestedInfoForm"

/** Between the focused field and the keyboard. */
const KEYBOARD_MARGIN = 23

const getKey = ({ ticketType, requestedInfo }: RequestedInfoListItem) => ticketType.key + requestedInfo.id

/** The organiser's questions about the tickets in the cart. */
export const RequestedInfoScreen = observer(() => {
  const { ticketCart } = useTicketCart()
  const { requestedInfoList, totalNumberOfEntries, resetHasSubmittedRequestedInfo } = ticketCart
  const list = useRef<FlatList<RequestedInfoListItem>>(null)
  const { form, submit } = useRequestedInfoForm((errors) => {
    const index = requestedInfoList.findIndex(
      ({ ticketType, requestedInfo }) => errors[ticketType.key]?.[requestedInfo.id],
    )
    if (index >= 0) list.current?.scrollToIndex({ index, viewOffset: spacing.containerPaddingLg })
  })
  useNavigationEvents("focus", () => resetHasSubmittedRequestedInfo(), [resetHasSubmittedRequestedInfo])

  return (
    <Screen>
      <DetailHeader headerTx="requested-info-screen.header-text" />
      <StatusBar
        tx="requested-info-screen.tickets-still-not-reserved:info-text"
        txOptions={{ count: totalNumberOfEntries }}
      />
      <FormProvider {...form}>
        <FlatList
          ref={list}
          data={requestedInfoList}
          keyExtractor={getKey}
          renderItem={({ item }) => <RequestedInfoCard requestedInfoListItem={item} />}
          renderScrollComponent={(props) => (
            <KeyboardAwareScroller {...props} bottomOffset={KEYBOARD_MARGIN} />
          )}
          onScrollToIndexFailed={({ index, averageItemLength }) =>
            list.current?.scrollToOffset({ offset: index * averageItemLength })
          }
          // Android would take the focused field off the screen.
          removeClippedSubviews={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        />
      </FormProvider>
      <FormButtonStack onSubmit={submit} />
    </Screen>
  )
})

const styles = StyleSheet.create({
  content: {
    paddingHorizontal: spacing.screenPadding,
    paddingVertical: spacing.containerPaddingLg,
    gap: spacing.contentMarginLg,
  },
})
