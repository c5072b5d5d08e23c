import {
  getTrackingPermissionsAsync,
  type PermissionResponse,
  requestTrackingPermissionsAsync,
} from "expo-tracking-transparency"
import type { CameraPermission, CameraPermissions } from "../camera/contract"

const toPermission = ({ granted, canAskAgain, status }: PermissionResponse): CameraPermission => ({
  granted,
  canAskAgain,
  status,
})

/** Whether the user lets apps follow them. */
export const trackingPermissions: CameraPermissions = {
  read: async () => toPermission(await getTrackingPermissionsAsync()),
  request: async () => toPermission(await requestTrackingPermissionsAsync()),
  // The system's question covers the app, so that its answer comes with the return to it.
  onChange: () => () => undefined,
}
