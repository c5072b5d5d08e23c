/*
 * Drives a test screen through being covered, uncovered and left, and through changes of the app's
 * state, then checks which views reach the logger. The spy replaces the real recording, so its
 * calls are the only result. The first test follows a view from its unmet condition to later
 * returns, the second a list item whose first view is not its own to record.
 */
import { act } from "@testing-library/react-native"
import { useState } from "react"

import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { logger } from "./logger"
import { useListItemLogger } from "./useListItemLogger"
import { useViewLogger } from "./useViewLogger"

const record = jest.spyOn(logger, "recordUserAction").mockReturnValue()
/**
 * Reading also empties the list of calls, so each check sees just what came after the one before.
 * A bare `triggers()` only clears.
 */
const triggers = () => record.mock.calls.splice(0).map(([, , metadata]) => metadata?.view_trigger)

test("records the first view when all holds, and then each return", async () => {
  let setIsViewable = (_: boolean) => {}
  let jobCount = 2
  const { cover, uncover, report } = showTestScreen(function Screen() {
    const [isViewable, setState] = useState(false)
    setIsViewable = setState
    // As a function, the metadata is read at each record: `jobCount` set to 3 later shows up
    // without a new render.
    useViewLogger("event_feed_job_ads", "key", () => ({ job_count: jobCount }), [isViewable])
    return null
  })
  await cover()
  await uncover()
  await report("background")
  await report("active")
  expect(triggers()).toEqual([])

  await act(() => setIsViewable(true))
  expect(record.mock.calls).toEqual([
    ["view_event_feed_job_ads", "key", { job_count: 2, view_trigger: "initial_render" }],
  ])
  triggers()

  jobCount = 3
  // While the screen is covered, the app's return to the foreground is no view. Only uncovering it
  // counts.
  await cover()
  await report("background")
  await report("active")
  expect(triggers()).toEqual([])
  await uncover()
  expect(record.mock.calls).toEqual([
    ["view_event_feed_job_ads", "key", { job_count: 3, view_trigger: "screen_focus" }],
  ])
  triggers()

  await report("inactive")
  await report("active")
  // A second "active" with no "inactive" before it is no return, so the three reports give one
  // record.
  await report("active")
  expect(triggers()).toEqual(["app_focus"])
})

test("leaves the first view of a list's item to its list", async () => {
  let isLoaded = false
  const { cover, uncover, leave, listeners } = showTestScreen(function Screen() {
    // A change of `isLoaded` renders nothing, so the condition is a function that can be asked
    // again at each focus.
    useListItemLogger("survey", "key", undefined, [() => isLoaded])
    return null
  })
  await cover()
  await uncover()
  expect(triggers()).toEqual([])

  isLoaded = true
  await cover()
  await uncover()
  expect(triggers()).toEqual(["screen_focus"])

  await leave()
  expect(listeners.size).toBe(0)
})
