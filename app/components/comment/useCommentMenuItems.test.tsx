/*
 * Checks which menu items a comment offers with and without `canEdit`, and in which order, by
 * joining their icons into one string.
 */
import type { PostComment } from "@/models/post/PostCommentModel"
import { renderHookInScreen } from "@/utils/navigation/renderHookInScreen"
import { useCommentMenuItems } from "./useCommentMenuItems"

test.each([
  ["the author", true, "pencil-square clipboard flag"],
  ["everybody else", false, "clipboard flag"],
])("%s can do what is theirs with a comment", (_, canEdit, icons) => {
  const { result } = renderHookInScreen(() => useCommentMenuItems({ canEdit } as PostComment))
  expect(result.current.map(({ icon }) => icon).join(" ")).toBe(icons)
})
