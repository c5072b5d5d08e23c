/*
 * Checks that a failure stays in sight, with a busy button, from the press on refresh until the
 * retry has ended.
 */
import { fireEvent, render, screen } from "@testing-library/react-native"
import type { OperationStatus } from "@/models/helpers/status"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { NoDataView } from "./NoDataView"

test("goes on showing a failure while one tries again", () => {
  // Passes a refresher for "error" alone, as some callers do, so the button has to survive
  // "pending" without one.
  const draw = (status: OperationStatus) => (
    <NoDataView text="Nothing here" status={status} refresher={status === "error" ? () => {} : undefined} />
  )
  const { rerender } = render(draw("error"), { wrapper: ThemeWrapper })
  fireEvent.press(screen.getByRole("button", { name: "Refresh" }))
  rerender(draw("pending"))
  expect(screen.getByRole("alert")).toBeTruthy()
  expect(screen.getByRole("button", { name: "Refresh" })).toBeBusy()
  expect(screen.queryByText("Nothing here")).toBeNull()

  rerender(draw("done"))
  expect(screen.getByText("Nothing here")).toBeTruthy()
})
