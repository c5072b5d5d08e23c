import { useEffect } from "react"
import { requestTrackingConsent } from "@/platform/trackingConsent/requestTrackingConsent"

/** Lets the system ask, once for each install, whether the app may track. */
export const TrackingConsent = () => {
  useEffect(() => void requestTrackingConsent(), [])
  return null
}
