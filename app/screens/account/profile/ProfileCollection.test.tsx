/*
 * Takes one empty collection through a chain of statuses and counts the calls of load: the first
 * on mounting, the second on a press of the button, the third when the network returns.
 */
import { fireEvent, render, screen } from "@testing-library/react-native"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import type { OperationStatus } from "@/models/helpers/status"
import { ProfileCollection } from "./ProfileCollection"

/**
 * The mocked hook reads this at each call, so a change shows at the next rerender. Jest lets a
 * hoisted mock factory refer to it because of its mock prefix.
 */
let mockReachable = true
jest.mock("@/platform/network/useInternetReachable", () => ({ useInternetReachable: () => mockReachable }))

test("tickets that failed to load aren't none, and load again when asked or once the network is back", () => {
  const load = jest.fn(() => Promise.resolve())
  const draw = (status: OperationStatus) => (
    <ProfileCollection
      titleTx="profile-screen.purchased-tickets.section-title"
      placeholderTx="profile-screen.purchased-tickets.placeholder"
      data={[]}
      status={status}
      load={load}
      drawCard={() => <></>}
    />
  )
  const { rerender } = render(draw("done"), { wrapper: ThemeWrapper })
  screen.getByText("You have no tickets")
  expect(load).toHaveBeenCalledTimes(1)

  mockReachable = false
  rerender(draw("error"))
  expect(screen.queryByText("You have no tickets")).toBeNull()
  fireEvent.press(screen.getByRole("button", { name: "Refresh" }))
  expect(load).toHaveBeenCalledTimes(2)
  rerender(draw("pending"))
  screen.getByRole("alert")

  rerender(draw("error"))
  // The error was drawn while the network was still away, so the next rerender is the one that
  // sees it return.
  mockReachable = true
  rerender(draw("error"))
  expect(load).toHaveBeenCalledTimes(3)
})
