import { crashReporter } from "@/platform/crashReporter/crashReporter"

import { getApiErrorMessage } from "../apiErrors"
import { createGateClient } from "../createGateClient"
import { useStartCheck } from "../useStartCheck"
import { getFeatureFlags } from "./getFeatureFlags"

const checkFeatureFlags = async () => {
  try {
    const result = await getFeatureFlags(createGateClient())
    if (result.kind !== "ok") {
      crashReporter.breadcrumb(getApiErrorMessage(result))
      return undefined
    }
    globalThis.__FLAGS__ = result.flags
    crashReporter.setContext("feature_flags", result.flags)
  } catch (error) {
    crashReporter.reportError(error)
  }
  return "all-clear"
}

/** The start gate that fetches the feature flags. Without an answer the app starts with those it has. */
export const useFeatureFlags = (): "pending" | "all-clear" => useStartCheck(checkFeatureFlags, "all-clear")
