import { showTestScreen } from "./showTestScreen"
import { useNavigationEvents } from "./useNavigationEvents"

test("calls the first handler when the screen is left and when it is taken off its stack", async () => {
  const calls: string[] = []
  let renders = 0
  const { cover, uncover, leave } = showTestScreen(function Screen() {
    const render = ++renders
    useNavigationEvents(["blur", "remove"], ({ type }) => calls.push(`${type} ${render}`))
    useNavigationEvents("focus", ({ type }) => calls.push(type))
    return null
  })

  await cover()
  await uncover()
  expect(calls).toEqual(["focus", "blur 1", "focus"])
  await leave()
  expect(calls.slice(3)).toContain("beforeRemove 1")
})
