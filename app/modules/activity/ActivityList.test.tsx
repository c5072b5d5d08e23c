/*
 * Presses the list's Refresh button and compares the order in which the three callbacks run with
 * the expected order, for each answer that the refresh may give.
 */
import { fireEvent, render, screen } from "@testing-library/react-native"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { ActivityList } from "./ActivityList"

test.each([
  ["loads anew what can't be refreshed", undefined, ["get", "done"]],
  ["loads anew when the refresh did nothing", false, ["refresh", "get", "done"]],
  ["refreshes", true, ["refresh", "done"]],
])("%s", (_, refreshed, expected) => {
  // `push` returns the new length, which is at least 1, so `&& refreshed` hands the row's own
  // value back to the list.
  const calls: string[] = []
  render(
    <ActivityList
      activities={[]}
      status="done"
      refreshActivities={refreshed === undefined ? undefined : () => calls.push("refresh") && refreshed}
      getActivities={() => calls.push("get")}
      onRefresh={() => calls.push("done")}
    />,
    { wrapper: ThemeWrapper },
  )
  fireEvent.press(screen.getByRole("button", { name: "Refresh" }))
  expect(calls).toEqual(expected)
})
