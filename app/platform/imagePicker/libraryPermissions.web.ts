import type { CameraPermission, CameraPermissions } from "../camera/contract"

/** Browsers let pages have only what the user picks, and ask for no permission. */
const GRANTED: CameraPermission = { granted: true, canAskAgain: true, status: "granted" }

export const libraryPermissions: CameraPermissions = {
  read: async () => GRANTED,
  request: async () => GRANTED,
  onChange: () => () => undefined,
}
