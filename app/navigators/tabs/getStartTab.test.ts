/*
 * Checks that careerStack needs both a plain "no" and career enabled, so "initializing" still
 * leads home.
 */
import { getStartTab } from "./getStartTab"

test.each([
  ["no", true, "careerStack"],
  ["no", false, "homeStack"],
  ["yes", true, "homeStack"],
  ["initializing", true, "homeStack"],
])("with upcoming activities %p and career enabled %p the app starts on %s", (upcoming, career, tab) => {
  expect(getStartTab(upcoming, career)).toBe(tab)
})
