/*
 * Checks that a long press runs its handler first, then vibrates, and doesn't count as a press
 * too.
 */
import { Vibration } from "react-native"
import { render, screen, userEvent } from "@testing-library/react-native"
import { ThemeWrapper } from "../ThemeWrapper"
import { Pressable } from "./Pressable"

test("vibrates after a long press, once the handler has run", async () => {
  const steps: string[] = []
  jest.spyOn(Vibration, "vibrate").mockImplementation((duration) => steps.push(`vibrates ${duration}`))
  render(<Pressable onPress={() => steps.push("press")} onLongPress={() => steps.push("long press")} />, {
    wrapper: ThemeWrapper,
  })

  // Just over the 250 ms after which `createPressable` reports a long press.
  await userEvent.longPress(screen.getByRole("button"), { duration: 260 })
  expect(steps).toEqual(["long press", "vibrates 50"])
})
