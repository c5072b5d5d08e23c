import type { OtaUpdateStatus } from "./useOtaUpdateStatus"

type Gates = {
  versionStatus: "pending" | "should-update" | "all-clear"
  featureFlagsStatus: "pending" | "all-clear"
  otaUpdateStatus: OtaUpdateStatus
  isInMaintenance: boolean
  /** The student doesn't want to wait for the server any longer. An answer that still comes counts. */
  isImpatient: boolean
}

export type GateView = "forced-update" | "maintenance" | "reloader" | "waiting" | "app"

/** What the start gates let through. */
export const getGateView = (gates: Gates): GateView => {
  if (gates.versionStatus === "should-update") return "forced-update"
  if (gates.isInMaintenance) return "maintenance"
  if (gates.otaUpdateStatus === "has-critical-update") return "reloader"

  const { versionStatus, featureFlagsStatus, otaUpdateStatus, isImpatient } = gates
  const isClear = [versionStatus, featureFlagsStatus, otaUpdateStatus].every(
    (status) => status === "all-clear",
  )
  return isClear || isImpatient ? "app" : "waiting"
}
