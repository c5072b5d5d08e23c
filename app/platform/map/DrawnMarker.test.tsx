/*
 * Renders markers through `map` with the native library replaced by plain views, and checks what
 * an iPhone's marker adds by itself: a picture as a child, a title, a callout where none was
 * given, and the closing of callouts without content.
 */
import { fireEvent, render, screen } from "@testing-library/react-native"
import { Image, Text } from "react-native"
import { map } from "./map"

const mockHideCallout = jest.fn()
// The fake marker must hand out a handle with `hideCallout`, for the component calls it through
// its ref on selection.
jest.mock("react-native-maps", () => {
  const { createElement, forwardRef, useImperativeHandle } = require("react")
  const { View } = require("react-native")
  const Marker = forwardRef((props: object, ref: React.Ref<object>) => {
    useImperativeHandle(ref, () => ({ hideCallout: mockHideCallout }))
    return createElement(View, props)
  })
  const Callout = (props: object) => createElement(View, props)
  return { __esModule: true, default: View, Marker, Callout, Polygon: View }
})

const coordinate = { latitude: 59, longitude: 18 }

test("an iPhone's marker holds its picture as a view, for the map loads none", () => {
  render(<map.Marker coordinate={coordinate} image={{ uri: "delete.png" }} />)
  expect(screen.UNSAFE_getByType(Image).props.source).toEqual({ uri: "delete.png" })
})

test.each([
  { has: "no callout", callout: null, staysOpen: false },
  { has: "an empty callout", callout: <map.Callout>{false}</map.Callout>, staysOpen: false },
  {
    has: "a callout",
    callout: (
      <map.Callout>
        <Text>Bank</Text>
      </map.Callout>
    ),
    staysOpen: true,
  },
])("an iPhone's marker with $has is named without a bubble, and stays open: $staysOpen", (marker) => {
  // The rows share this mock, so without clearing it the second row would count the first one's
  // call too.
  mockHideCallout.mockClear()
  render(
    <map.Marker testID="marker" accessibilityLabel="Bank" coordinate={coordinate}>
      {marker.callout}
    </map.Marker>,
  )
  expect(screen.getByTestId("marker").props.title).toBe("Bank")
  // With no callout given, the one found is the component's own; otherwise it is the given one,
  // and no second is added.
  expect(screen.UNSAFE_getAllByType(map.Callout)).toHaveLength(1)
  fireEvent(screen.getByTestId("marker"), "select")
  expect(mockHideCallout).toHaveBeenCalledTimes(marker.staysOpen ? 0 : 1)
})
