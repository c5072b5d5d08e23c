/*
 * Checks that watermark 2 keeps its own letter colour, while -1 and 4 get that of 0.
 */
import { getPlaceholderColors } from "./getPlaceholderColors"

test.each([
  [2, "avatarPlaceholder2Text"],
  [-1, "avatarPlaceholder0Text"],
  [4, "avatarPlaceholder0Text"],
])("colours the watermark %d", (watermark, letterColor) => {
  expect(getPlaceholderColors(watermark)[0]).toBe(letterColor)
})
