/*
 * Checks which variant and text key each pair of type and status gives. The first two rows share
 * the status pending_review and differ in type alone, which pins down that an invitation is
 * recognised before its status is read.
 */
import { getApplicationStatusSpecs } from "./getApplicationStatusSpecs"

test.each([
  ["invitation", "pending_review", "information", "invited"],
  ["application", "pending_review", "information", "under-review"],
  ["application", "rejected", "alert", "rejected"],
  ["application", "needs_more_info", "warning", "action-needed"],
  ["application", "awaiting_completion", "warning", "action-needed"],
] as const)("an %s that is %s shows as %s: %s", (type, status, variant, text) =>
  expect(getApplicationStatusSpecs({ type, status })).toEqual({
    variant,
    tx: `membership-application.status.${text}`,
  }),
)
