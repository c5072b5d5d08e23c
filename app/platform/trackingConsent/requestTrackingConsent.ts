import { requestTrackingPermissionsAsync } from "expo-tracking-transparency"

/** The system asks the user once; later calls change nothing. */
export const requestTrackingConsent = async (): Promise<void> => {
  await requestTrackingPermissionsAsync()
}
