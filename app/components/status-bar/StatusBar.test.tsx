/*
 * Counts the announcements of a banner whose text changes once.
 */
import { render } from "@testing-library/react-native"
import { announce } from "@/platform/announcement/announce"
import { ThemeWrapper } from "../ThemeWrapper"
import { StatusBar } from "./StatusBar"

// Replaced by a counter, so nothing is read out.
jest.mock("@/platform/announcement/announce", () => ({ announce: jest.fn() }))

test.each([
  ["alert", 2],
  ["timer", 0],
  [undefined, 0],
] as const)("phones read out what a banner with the role %s says: %d times", (role, count) => {
  // The rows share one mock, so the calls of an earlier row would be counted too.
  jest.mocked(announce).mockClear()
  const { rerender } = render(<StatusBar role={role} text="2 minutes left" />, { wrapper: ThemeWrapper })
  rerender(<StatusBar role={role} text="1 minute left" />)
  expect(announce).toHaveBeenCalledTimes(count)
})
