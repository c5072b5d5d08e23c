/*
 * Checks in a real stack which handler useNavigationEvents calls, and when "remove" counts as
 * happened.
 */
import { act } from "@testing-library/react-native"
import { useState } from "react"
import { showTestScreen } from "./showTestScreen"
import { useNavigationEvents } from "./useNavigationEvents"

test("calls the first handler when the screen is left and when it is taken off its stack", async () => {
  const calls: string[] = []
  let renders = 0
  const { cover, uncover, leave } = showTestScreen(function Screen() {
    // Numbers the renders, so that an entry such as "blur 1" shows that the handler of the first
    // render was kept.
    const render = ++renders
    useNavigationEvents(["blur", "remove"], ({ type }) => calls.push(`${type} ${render}`))
    useNavigationEvents("focus", ({ type }) => calls.push(type))
    return null
  })

  await cover()
  await uncover()
  expect(calls).toEqual(["focus", "blur 1", "focus"])
  await leave()
  // Skips the three entries checked above and allows others beside the expected one.
  expect(calls.slice(3)).toContain("beforeRemove 1")
})

test("tells once that the screen is gone when its route goes, but not when only the listener does", async () => {
  const calls: string[] = []
  const Listener = ({ name }: { name: string }) => {
    useNavigationEvents("remove", () => calls.push(name), [name])
    return null
  }
  let hideFirst = () => {}
  const { dropRoute } = showTestScreen(function Screen() {
    const [hasFirst, setHasFirst] = useState(true)
    hideFirst = () => setHasFirst(false)
    // Hiding the first listener also renames the second, which renews its handler. Both clean up
    // while the route is still there, so neither may report.
    return (
      <>
        {hasFirst && <Listener name="first" />}
        <Listener name={hasFirst ? "second" : "second, changed"} />
      </>
    )
  })

  // The async `act` lets the queued check for the route run before the expectation.
  await act(async () => hideFirst())
  expect(calls).toEqual([])
  await dropRoute()
  expect(calls).toEqual(["second, changed"])
})
