/*
 * Four states, with "hidden" standing in when a snapshot has none.
 */
import { types } from "mobx-state-tree"

export const EasterEggStatusModel = types.optional(
  types.enumeration("EasterEggStatus", ["inactive", "hidden", "searching", "found"]),
  "hidden",
)
