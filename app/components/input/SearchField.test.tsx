/*
 * Checks when and in which order SearchField calls its owner, with fake timers. The callbacks
 * write into one shared list, so a single comparison covers the calls, their texts and their
 * order. Each test starts with draw, which empties that list and shows a new field.
 */
import { act, fireEvent, screen } from "@testing-library/react-native"
import { createRef } from "react"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { ThemeWrapper } from "../ThemeWrapper"
import { SearchField, type SearchFieldHandle } from "./SearchField"

const steps: string[] = []
const note = (name: string) => (text?: string) =>
  void steps.push(text === undefined ? name : `${name} "${text}"`)
const field = createRef<SearchFieldHandle>()
/**
 * The field is drawn without a placeholder, so it is found by its fallback name.
 */
const input = () => screen.getByLabelText("Search")
const type = (text: string) => fireEvent.changeText(input(), text)
/**
 * act applies the state updates that a timer causes before the test goes on.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTime(time))

const draw = () => {
  steps.length = 0
  return showTestScreen(() => (
    <ThemeWrapper>
      <SearchField ref={field} onClear={note("clear")} onDirty={note("dirty")} onSearch={note("search")} />
    </ThemeWrapper>
  ))
}

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

test("searches once the typing pauses, without the spaces around", () => {
  draw()
  type(" s")
  wait(349)
  type(" sp ")
  wait(349)
  expect(steps).toEqual(['dirty " s"', 'dirty " sp "'])
  // Completes 350 ms since the last text. The first text had waited only 349 when the second one
  // replaced its timer.
  wait(1)
  expect(steps.at(-1)).toBe('search "sp"')
  wait(1000)
  expect(steps).toHaveLength(3)
})

test.each<[string, () => void, string[]]>([
  ["emptied", () => type(""), ['search ""']],
  ["cleared", () => fireEvent.press(screen.getByRole("button", { name: "Clear" })), ["clear", 'search ""']],
  ["cleared by its owner", () => act(() => field.current?.clear()), ["clear", 'search ""']],
])("forgets the pending search when it is %s", (_, empty, expected) => {
  draw()
  type("spring")
  // Drops the step that the typing left, so that only the effects of emptying are compared.
  steps.length = 0
  empty()
  wait(1000)
  expect(steps).toEqual(expected)
  expect(screen.queryByRole("button", { name: "Clear" })).toBeNull()
})

test("ends the search when its screen goes", () => {
  const { leave } = draw()
  type("spring")
  // Leaving searches for the empty text at once; the wait after it shows that "spring" doesn't
  // follow.
  leave()
  wait(1000)
  expect(steps).toEqual(['dirty "spring"', 'search ""'])
})
