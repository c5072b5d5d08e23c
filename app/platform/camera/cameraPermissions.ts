import { Camera, type PermissionResponse } from "expo-camera"
import type { CameraPermission, CameraPermissions } from "./contract"

const toPermission = ({ granted, canAskAgain, status }: PermissionResponse): CameraPermission => ({
  granted,
  canAskAgain,
  status,
})

export const cameraPermissions: CameraPermissions = {
  read: async () => toPermission(await Camera.getCameraPermissionsAsync()),
  request: async () => toPermission(await Camera.requestCameraPermissionsAsync()),
  // Phones change it in their settings only, away from the app.
  onChange: () => () => undefined,
}
