import type { OtaUpdateStatus } from "./useOtaUpdateStatus"

type Gates = {
  versionStatus: "pending" | "should-update" | "all-clear"
  featureFlagsStatus: "pending" | "all-clear"
  otaUpdateStatus: OtaUpdateStatus
  isInMaintenance: boolean
}

export type GateView = "forced-update" | "maintenance" | "reloader" | "waiting" | "app"

/** What the start gates let through. */
export const getGateView = (gates: Gates): GateView => {
  if (gates.versionStatus === "should-update") return "forced-update"
  if (gates.isInMaintenance) return "maintenance"
  if (gates.otaUpdateStatus === "has-critical-update") return "reloader"

  const { versionStatus, featureFlagsStatus, otaUpdateStatus } = gates
  const isClear = [versionStatus, featureFlagsStatus, otaUpdateStatus].every(
    (status) => status === "all-clear",
  )
  return isClear ? "app" : "waiting"
}
