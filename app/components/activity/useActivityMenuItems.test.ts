/*
 * Checks which menu items students and administrators get, and in which order, by comparing their
 * icons.
 */
import type { Activity } from "@/models/activity/ActivityModel"
import { renderHookInScreen } from "@/utils/navigation/renderHookInScreen"
import { useActivityMenuItems } from "./useActivityMenuItems"

test.each([
  ["a student", false, "chat-bubble-left-right chat-bubble-bottom-center-text bookmark share"],
  [
    "a host",
    true,
    "pencil-square qr-code chat-bubble-left-right chat-bubble-bottom-center-text bookmark share",
  ],
])("offers what %s can do with an activity", (_, accountIsAdministrator, icons) => {
  // Holds just the field that decides the list. The others are undefined, which is enough as long
  // as no item is pressed.
  const activity = { accountIsAdministrator } as Activity
  const { result } = renderHookInScreen(() => useActivityMenuItems(activity))
  expect(result.current.map(({ icon }) => icon).join(" ")).toBe(icons)
})
