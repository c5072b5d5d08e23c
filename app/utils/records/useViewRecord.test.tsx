/*
 * Tests the view hooks in a screen that can be covered, left or sent to the background. The first
 * test follows the triggers of useViewEvent through such a sequence; the table then checks what
 * the record hooks built on views hand to the logger.
 */
import type { PropsWithChildren } from "react"

import type { RecordParams } from "@/utils/logger/event-record/RecordParams"
import { logger } from "@/utils/logger/logger"
import { renderHookInScreen } from "@/utils/navigation/renderHookInScreen"

import { RecordContextProvider } from "./RecordContextProvider"
import { useDetailRecord } from "./useDetailRecord"
import { useScreenRecord } from "./useScreenRecord"
import { useViewEvent } from "./useViewEvent"
import { useViewRecord } from "./useViewRecord"

const wrapper = ({ children }: PropsWithChildren) => (
  <RecordContextProvider context={["offr", "tb"]}>{children}</RecordContextProvider>
)

test("something counts as seen when its conditions first hold, and at each return to it", () => {
  const triggers: string[] = []
  const screen = renderHookInScreen(
    (isLoaded: boolean) => useViewEvent((trigger) => triggers.push(trigger), [true, () => isLoaded]),
    { initialProps: false },
  )
  // The app returns while the screen is covered, so that return does not count; only uncovering
  // can give a trigger, "screen_focus".
  const visit = () => {
    screen.cover()
    screen.report("background")
    screen.report("active")
    screen.uncover()
  }
  visit()
  expect(triggers).toEqual([])

  screen.rerender(true)
  // A repeated render with the conditions still met must not count as another first view.
  screen.rerender(true)
  expect(triggers).toEqual(["initial_render"])

  visit()
  // Now the screen has focus, so the return of the app counts as "app_focus".
  screen.report("background")
  screen.report("active")
  expect(triggers).toEqual(["initial_render", "screen_focus", "app_focus"])

  screen.rerender(false)
  visit()
  // What was seen once stays seen: conditions that hold again give no second "initial_render".
  screen.rerender(true)
  expect(triggers).toHaveLength(3)

  screen.leave()
  expect(screen.listeners.size).toBe(0)
})

const offer: RecordParams = { target: "offr", entities: { offerKey: "o1" } }

// Each row holds a title, the hook call and the expected records; an empty list means that nothing
// is recorded.
test.each<[string, () => void, RecordParams[]]>([
  ["a view", () => useViewRecord({ element: "dilg" }), [{ element: "dilg" }]],
  ["a view without its record", () => useViewRecord(undefined), []],
  ["an entity's details", () => useDetailRecord(offer), [{ element: "detl", ...offer }]],
  ["details that are still loading", () => useDetailRecord(offer, [false]), []],
  ["a screen", () => useScreenRecord(["offr_lctns", "scrn"]), [{ element: "offr_lctns_scrn" }]],
  [
    "own fields before others",
    () => useDetailRecord({ element: "x", context: "y" }),
    [{ element: "x", context: "y" }],
  ],
])("%s is recorded in its place", (_, useRecord, records) => {
  const record = jest.spyOn(logger, "record").mockResolvedValue()
  // Spying again on a method gives the same mock, which still holds the calls of the row before.
  record.mockClear()
  renderHookInScreen(useRecord, { wrapper })
  // The own fields are spread last, so "y" replaces the context "offr_tb" from the wrapper.
  expect(record.mock.calls).toEqual(records.map((own) => [{ context: "offr_tb", action: "view", ...own }]))
})
