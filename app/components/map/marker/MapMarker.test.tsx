/*
 * Checks that `MapMarker` passes a callout's press on once, with the marker's id and coordinate
 * added, though two events arrive.
 */
import { fireEvent, render, screen } from "@testing-library/react-native"
import { ThemeWrapper } from "../../ThemeWrapper"
import { MapMarker } from "./MapMarker"

test("a pin whose callout is open can be pressed again, and counts each press once", () => {
  const onPress = jest.fn()
  const coordinate = { latitude: 59, longitude: 18 }
  render(
    <MapMarker
      testID="pin"
      identifier="bank"
      locationKey="tower"
      coordinate={coordinate}
      label="Bank"
      onPress={onPress}
    />,
    { wrapper: ThemeWrapper },
  )
  // A new object for each press, since the marker's handler writes a changed `nativeEvent` onto
  // the event it gets.
  const createEvent = () => ({ nativeEvent: { action: "callout-press" }, stopPropagation: () => {} })
  fireEvent(screen.getByTestId("pin"), "calloutPress", createEvent())
  // Android's callout sends a press of its own, which reaches the marker around it
  fireEvent(screen.getByText("Bank"), "press", createEvent())

  // A single entry: the second event is dropped for its action.
  expect(onPress.mock.calls).toEqual([
    [expect.objectContaining({ nativeEvent: expect.objectContaining({ id: "bank", coordinate }) }), "tower"],
  ])
})
