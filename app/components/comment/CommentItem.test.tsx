/*
 * Checks that a comment's menu and the links in its text can be reached through accessibility
 * actions on a single button. The test reads the offered actions, fires each of them, and looks at
 * what reached the menu context and the mocked `openUrl`.
 */
import { fireEvent, screen } from "@testing-library/react-native"
import { MenuContext } from "@/components/menu/MenuContext"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import type { PostComment } from "@/models/post/PostCommentModel"
import { openUrl } from "@/platform/urlOpener/openUrl"
import { logger } from "@/utils/logger/LoggerIndex"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { CommentItem } from "./CommentItem"

jest.mock("@/platform/urlOpener/openUrl", () => ({ openUrl: jest.fn() }))

test("screen readers offer a comment's menu and its links", () => {
  jest.spyOn(logger, "recordUserAction").mockImplementation()
  const setMenu = jest.fn()
  const message = "See www.kivo.example/a or ask ada@kivo.example"
  // Only what this test needs is filled in; `isEdited`, for one, stays undefined, so no trailing
  // text shows.
  const comment = { key: "c", message } as PostComment
  showTestScreen(() => (
    <ThemeWrapper>
      <MenuContext.Provider value={setMenu}>
        <CommentItem comment={comment} toasterHost="toasters" />
      </MenuContext.Provider>
    </ThemeWrapper>
  ))

  const button = screen.getByRole("button")
  const actions: { name: string; label: string }[] = button.props.accessibilityActions
  expect(actions.map(({ label }) => label)).toEqual(["Menu", "Open kivo.example/a", "Open ada@kivo.example"])

  for (const { name } of actions)
    fireEvent(button, "accessibilityAction", { nativeEvent: { actionName: name } })
  // Three actions are fired, but only the first may open the menu; the other two end up in
  // `openUrl`.
  expect(setMenu).toHaveBeenCalledTimes(1)
  expect(jest.mocked(openUrl).mock.calls).toEqual([
    ["http://www.kivo.example/a"],
    ["mailto:ada@kivo.example"],
  ])
})
