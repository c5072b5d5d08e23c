import { DISABLE_VERSION_BLOCKER } from "@/config/buildSettings"
import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { BUILD_NUMBER, DEVICE_PLATFORM } from "@/platform/device/device"

import { getApiErrorMessage } from "../apiErrors"
import { createGateClient } from "../createGateClient"
import { useStartCheck } from "../useStartCheck"
import { getVersionBlocker } from "./getVersionBlocker"

type VersionOutcome = "should-update" | "all-clear"

const checkVersion = async (): Promise<VersionOutcome | undefined> => {
  try {
    const result = await getVersionBlocker(DEVICE_PLATFORM)(createGateClient())
    if (result.kind !== "ok") {
      crashReporter.breadcrumb(getApiErrorMessage(result))
      return undefined
    }
    // A platform without a build number gives NaN, which is lower than nothing.
    const isTooOld = parseInt(BUILD_NUMBER ?? "", 10) < result.buildNumber
    return isTooOld && !DISABLE_VERSION_BLOCKER ? "should-update" : "all-clear"
  } catch (error) {
    crashReporter.reportError(error)
    return "all-clear"
  }
}

/** The start gate that stops a build which the server no longer supports. */
export const useVersionBlocker = (): "pending" | VersionOutcome =>
  useStartCheck<VersionOutcome>(checkVersion, "all-clear")
