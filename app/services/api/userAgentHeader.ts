/*
 * Names the app's build and platform in a request header.
 */
import { BUILD_NUMBER, DEVICE_PLATFORM } from "@/platform/device/device"

export const userAgentHeader: Record<string, string> = {
  "user-agent": `kivo-student-app/${BUILD_NUMBER} (${DEVICE_PLATFORM})`,
}
