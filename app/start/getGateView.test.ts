/*
 * Goes through the precedence of the start gates as a table. Each row gives only the gates that
 * differ from the all-clear state, and the view to expect.
 */
import { type GateView, getGateView } from "./getGateView"

const clear = {
  versionStatus: "all-clear",
  featureFlagsStatus: "all-clear",
  otaUpdateStatus: "all-clear",
  isInMaintenance: false,
  isImpatient: false,
} as const

/**
 * Read off the parameter, as the module doesn't export the type.
 */
type Gates = Parameters<typeof getGateView>[0]

// Impatience skips the waiting but no blocking view. Where several gates block, a forced update
// beats maintenance, which beats the reloader.
test.each<[string, Partial<Gates>, GateView]>([
  ["all gates are clear", {}, "app"],
  ["the version isn't known to be supported", { versionStatus: "pending" }, "waiting"],
  ["the flags haven't come", { featureFlagsStatus: "pending" }, "waiting"],
  ["nobody waits for the flags", { featureFlagsStatus: "pending", isImpatient: true }, "app"],
  ["nobody waited for the version", { versionStatus: "should-update", isImpatient: true }, "forced-update"],
  ["the update window is open", { otaUpdateStatus: "unknown" }, "waiting"],
  ["there is a critical update", { otaUpdateStatus: "has-critical-update" }, "reloader"],
  [
    "there is a critical update and maintenance",
    { otaUpdateStatus: "has-critical-update", isInMaintenance: true },
    "maintenance",
  ],
  [
    "all of them block",
    { versionStatus: "should-update", otaUpdateStatus: "has-critical-update", isInMaintenance: true },
    "forced-update",
  ],
])("when %s", (_situation, gates, view) => {
  expect(getGateView({ ...clear, ...gates })).toBe(view)
})
