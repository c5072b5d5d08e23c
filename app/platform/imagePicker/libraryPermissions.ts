/*
 * Reads and requests access to the phone's picture library, in the same shape as the camera's
 * permissions.
 */
import {
  getMediaLibraryPermissionsAsync,
  type MediaLibraryPermissionResponse,
  requestMediaLibraryPermissionsAsync,
} from "expo-image-picker"
import type { CameraPermissions } from "../camera/contract"

const toPermission = ({ granted, canAskAgain, status }: MediaLibraryPermissionResponse) => ({
  granted,
  canAskAgain,
  status,
})

export const libraryPermissions: CameraPermissions = {
  // Only looks up the present state; it is `request` that may show the system's dialog.
  read: async () => toPermission(await getMediaLibraryPermissionsAsync()),
  request: async () => toPermission(await requestMediaLibraryPermissionsAsync()),
  // Phones change it in their settings only, away from the app.
  onChange: () => () => undefined,
}
