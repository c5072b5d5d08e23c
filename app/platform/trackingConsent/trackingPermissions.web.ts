/*
 * Answers each read and request with the same refusal, and `onChange` never calls its listener.
 */
import type { CameraPermission, CameraPermissions } from "../camera/contract"

const REFUSED: CameraPermission = { granted: false, canAskAgain: false, status: "denied" }

/** The app follows nobody in browsers. */
export const trackingPermissions: CameraPermissions = {
  read: async () => REFUSED,
  request: async () => REFUSED,
  onChange: () => () => undefined,
}
