/*
 * Checks when a QR code takes presses, and what is reported when a value can't be drawn.
 */
import { render, screen, userEvent } from "@testing-library/react-native"
import { logger } from "@/utils/logger/LoggerIndex"
import { ThemeWrapper } from "../ThemeWrapper"
import { QrCode } from "./QrCode"

test.each([
  ["a press", {}, 1],
  ["no press while disabled", { disabled: true }, 0],
])("takes %s", async (_, props, times) => {
  const onPress = jest.fn()
  render(<QrCode value="ticket-1" onPress={onPress} {...props} />, { wrapper: ThemeWrapper })
  await userEvent.press(screen.getByLabelText("QR code"))
  expect(onPress).toHaveBeenCalledTimes(times)
})

test("reports a value too long for a code, but not the value", () => {
  const logged = jest.spyOn(logger, "error").mockImplementation(() => {})
  // Fails if the error was logged first, which fixes the order: the caller hears of it before the
  // logger does.
  const onError = jest.fn(() => expect(logged).not.toHaveBeenCalled())
  // 10 characters times 500 make 5000, more than the largest QR code holds.
  render(<QrCode value={"secret-key".repeat(500)} onError={onError} />, { wrapper: ThemeWrapper })

  expect(onError).toHaveBeenCalledTimes(1)
  expect(logged).toHaveBeenCalledTimes(1)
  // The error itself is searched as well as the text, as either could carry the value.
  const [error, ...texts] = logged.mock.calls[0] ?? []
  expect(`${error} ${texts}`).toContain("Error generating QR matrix")
  expect(`${error} ${texts}`).not.toContain("secret-key")
})
