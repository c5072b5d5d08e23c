/*
 * Checks that on Android a hidden keyboard takes the focus with it only if the same field still
 * has it a while later.
 */
import { render } from "@testing-library/react-native"
import { DeviceEventEmitter, Keyboard, Platform, TextInput, View } from "react-native"
import { KeyboardProvider } from "./KeyboardProvider"

type Field = ReturnType<typeof TextInput.State.currentlyFocusedInput>

test.each([
  { focused: "name", dismissals: 1 },
  { focused: "address", dismissals: 0 },
])("Android's keyboard leaves the name: the focus on the $focused ends $dismissals times", (after) => {
  jest.useFakeTimers()
  jest.replaceProperty(Platform, "OS", "android")
  const dismiss = jest.spyOn(Keyboard, "dismiss").mockClear()
  // Strings do for fields, as the provider only compares them.
  const focus = (field: string) =>
    jest.spyOn(TextInput.State, "currentlyFocusedInput").mockReturnValue(field as unknown as Field)
  render(
    <KeyboardProvider>
      <View />
    </KeyboardProvider>,
  )

  focus("name")
  DeviceEventEmitter.emit("keyboardDidHide")
  // Set before the timer runs out: the same name lets it dismiss, another field calls that off.
  focus(after.focused)
  // Well past the time that the provider allows for one keyboard to replace another.
  jest.advanceTimersByTime(2000)
  expect(dismiss).toHaveBeenCalledTimes(after.dismissals)
})
