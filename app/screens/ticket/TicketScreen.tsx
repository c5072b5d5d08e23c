/*
 * Loads the tickets and the activity of one key separately, and shows each as soon as it is there.
 * The layout is computed from the window and shared with the ticket items through a context,
 * together with the scroll position and the ticket count. A second context hands down the callback
 * that starts a transfer. If the tickets are missing, a NoDataView takes the carousel's place and
 * its refresh covers both requests.
 */
import { useNavigation } from "@react-navigation/native"
import { useCallback, useMemo } from "react"
import { useWindowDimensions } from "react-native"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { useSharedValue } from "react-native-reanimated"
import { observer } from "mobx-react-lite"
import { Box, DetailHeader, NoDataView, Screen, SunSwitch } from "@/components/ComponentsIndex"
import { useActivity, useTicketsByActivity } from "@/hooks/data/DataHooksIndex"
import { useTabBarContext } from "@/hooks/useTabBarContext"
import type { Ticket } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { getTicketItemDimensions } from "@/modules/ticket/getTicketItemDimensions"
import { EVENT_INFO_WIDTH } from "@/modules/ticket/ticketLayout"
import { TicketScreenProvider } from "@/modules/ticket/TicketScreenContext"
import { TransferTicketProvider } from "@/modules/ticket/TransferTicketContext"
import type { AnyParamList } from "@/utils/navigation/routes"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import { TicketCarousel } from "./TicketCarousel"
import { TicketEventInfo } from "./TicketEventInfo"
import { TicketTransferSuccessToaster } from "./TicketTransferSuccessToaster"
import { TransferTicketInfo } from "./TransferTicketInfo"
import { useOfflineStatus } from "./useOfflineStatus"

type TicketScreenProps = { route: { params: AnyParamList["ticketScreen"] } }

/** The student's tickets for an activity, to be shown at the door. */
export const TicketScreen = observer(({ route }: TicketScreenProps) => {
  const { activityKey } = route.params
  const { tickets = [], getTicketsByActivityStatus, getData } = useTicketsByActivity(activityKey)
  const { activity, getActivity, getActivityStatus } = useActivity(activityKey)
  const ticketsStatus = useOfflineStatus(getTicketsByActivityStatus)
  const activityStatus = useOfflineStatus(getActivityStatus)
  // Tickets already held stay on show even if a refresh fails: two tickets with the status "error"
  // still give the carousel. An empty list counts too once its status is "done".
  const hasTickets = tickets.length > 0 || ticketsStatus === "done"
  const navigation = useNavigation()
  const rootStore = useStores()

  // Written by the carousel as it scrolls. The object itself stays the same, so scrolling doesn't
  // change the context value below.
  const scrollX = useSharedValue(0)
  const ticketCount = tickets.length
  const { isWithinTabBar } = useTabBarContext()
  const { bottom } = useSafeAreaInsets()
  const { width, height } = useWindowDimensions()
  // Depends on the bare numbers, as an object made of width and height would be new on each
  // render. Turning the phone gives new numbers and so a new layout.
  const itemDimensions = useMemo(
    () => getTicketItemDimensions({ width, height }, isWithinTabBar, bottom),
    [width, height, isWithinTabBar, bottom],
  )
  // A fresh object on each render would make all readers of the context render again.
  const screenValue = useMemo(
    () => ({ scrollX, ticketCount, itemDimensions }),
    [scrollX, ticketCount, itemDimensions],
  )

  const transferTicket = useCallback(
    (ticket: Ticket) => {
      // With the flag on, a transfer just opens the information, and the ticket isn't used.
      if (__FLAGS__.TRANSFER_TICKET_2) return rootStore.uiStore.setShowTransferTicketInfo(true)
      // The route gets no parameters, so the ticket must be in the store before the navigation
      // starts.
      rootStore.ticketStore.setTicketInTransfer(ticket)
      navigation.navigate("transferTicket")
    },
    [rootStore, navigation],
  )

  // Leaving the screen isn't a scroll, so the carousel can't be relied on to clear the flag of the
  // ticket last in view. The tickets are read from the store at that moment, which also covers
  // those that came in later.
  useNavigationEvents(
    "remove",
    () =>
      rootStore.ticketStore
        .ticketsByActivityKey(activityKey)
        .forEach((ticket) => ticket.setIsViewable(false)),
    [rootStore, activityKey],
  )

  return (
    <Screen backgroundColor="ticketScreenBackground">
      <DetailHeader
        headerTx="ticket.user-ticket:header-text"
        headerTxOptions={{ count: ticketCount }}
        hasChin
        rightItem={<SunSwitch />}
      />
      <Box flex={1} flexDirection={itemDimensions.isEventBeside ? "row" : "column"}>
        <TicketEventInfo
          activity={activity}
          // Where both are missing, the tickets' own failure says so, and loads both.
          status={hasTickets ? activityStatus : "idle"}
          retry={() => void getActivity()}
          {...(itemDimensions.isEventBeside && { width: EVENT_INFO_WIDTH, height: "100%" })}
        />
        <Box flex={1}>
          <TicketScreenProvider value={screenValue}>
            <TransferTicketProvider value={transferTicket}>
              {hasTickets ? (
                <TicketCarousel tickets={tickets} />
              ) : (
                <NoDataView
                  backgroundColor={undefined}
                  status={ticketsStatus}
                  refresher={() => {
                    void getData()
                    // The activity is loaded again just when its own request has failed; one that
                    // is there or still on its way is left alone.
                    if (activityStatus === "error") void getActivity()
                  }}
                />
              )}
            </TransferTicketProvider>
          </TicketScreenProvider>
        </Box>
      </Box>
      {activity && <TicketTransferSuccessToaster activity={activity} />}
      <TransferTicketInfo />
    </Screen>
  )
})
