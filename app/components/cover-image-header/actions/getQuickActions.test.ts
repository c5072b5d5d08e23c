/*
 * Checks which actions getQuickActions offers as buttons and when it adds the menu, using items
 * that differ in their icons.
 */
import type { ActionItem } from "./ActionItem"
import { getQuickActions } from "./getQuickActions"

const save: ActionItem = { icon: "bookmark" }
const share: ActionItem = { icon: "share" }
const edit: ActionItem = { icon: "pencil-square" }
/**
 * Left out of the row, it makes the menu necessary even when there is room.
 */
const report: ActionItem = { icon: "flag", excludeFromQuickActions: true }

// Three items still fit; with a fourth, the menu takes the third place.
test.each([
  ["none", [], false, []],
  ["as many as there is room for", [save, share, edit], false, [save, share, edit]],
  ["two and the menu when there are more", [save, share, edit, save], false, [save, share, "menu"]],
  ["the menu also for what is left out", [report, save], false, [save, "menu"]],
  ["the menu alone when that is asked for", [save], true, ["menu"]],
])("offers %s", (_, items, disableQuickActions, expected) => {
  expect(getQuickActions(items, disableQuickActions)).toEqual(expected)
})
