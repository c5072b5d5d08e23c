/*
 * Checks when the large code closes by itself: if its ticket is consumed or transferred while it
 * is open, and not otherwise. Each case loads a ticket into a real store, opens the modal over the
 * ticket screen, loads the ticket again with new fields and looks at the current route.
 */
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native"
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { act, render } from "@testing-library/react-native"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import { RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import { ticketDto } from "@/services/api/ticket/ticketDto.fixture"
import { ticketMapper } from "@/services/api/ticket/ticketMapper"
import type { TicketStackParamList } from "@/utils/navigation/routes"
import { QrModal } from "./QrModal"

jest.mock("@/components/code/useMaximumBrightness", () => ({
  useMaximumBrightness: () => ({ resetBrightness: async () => {}, hasBeenToggledManually: false }),
}))

const Stack = createNativeStackNavigator<TicketStackParamList>()

// The columns are the fields before opening, the fields after it, and the route expected at the
// end. In the third case the ticket is already consumed and just its name changes, so the modal
// must stay.
test.each([
  ["has opened the door", {}, { consumedAt: 1 }, "ticketScreen"],
  ["went to somebody else", {}, { transferredAt: 1 }, "ticketScreen"],
  ["had opened the door before", { consumedAt: 1 }, { consumedAt: 1, name: "Student" }, "qrModal"],
  ["is held past the end of its event", {}, { activityEndDate: 1 }, "qrModal"],
])("the large code of a ticket that %s", async (_, before, after, route) => {
  const rootStore = RootStoreModel.create(initialState, fakeEnvironment().environment)
  // Both loads use the key "t1", so the second is news about the ticket on show.
  const load = (fields: object) => rootStore.ticketStore.addTickets([ticketMapper(ticketDto("t1", fields))])
  load(before)
  const navigation = createNavigationContainerRef<TicketStackParamList>()
  render(
    <RootStoreProvider value={rootStore}>
      <ThemeWrapper>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator>
            <Stack.Screen name="ticketScreen">{() => null}</Stack.Screen>
            <Stack.Screen name="qrModal" component={QrModal} />
          </Stack.Navigator>
        </NavigationContainer>
      </ThemeWrapper>
    </RootStoreProvider>,
  )
  await act(async () => navigation.navigate("qrModal", { ticketKey: "t1", ticketNumber: 1, ticketCount: 1 }))
  // Makes sure that the modal did open; without this, the cases that end on "ticketScreen" could
  // pass without it.
  expect(navigation.getCurrentRoute()?.name).toBe("qrModal")
  await act(async () => load(after))
  expect(navigation.getCurrentRoute()?.name).toBe(route)
})
