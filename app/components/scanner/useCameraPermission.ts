/*
 * Reads the camera permission on mount, asks for it if it is still undetermined, and reads it
 * again when the platform reports a change or useAppFocus calls back. Every answer ends in the
 * same state, which stays undefined until the first one arrives.
 */
import { useCallback, useEffect, useState } from "react"
import { cameraPermissions } from "@/platform/camera/cameraPermissions"
import type { CameraPermission } from "@/platform/camera/contract"
import { useAppFocus } from "@/utils/navigation/useAppFocus"
import { logger } from "@/utils/logger/LoggerIndex"

const orRefused = async (answer: Promise<CameraPermission>): Promise<CameraPermission> => {
  try {
    return await answer
  } catch (error) {
    logger.error(error, "Failed to get the camera permission")
    // A call that fails counts as a refusal that may be asked again, so the state is still set and
    // request remains worth offering.
    return { granted: false, canAskAgain: true, status: "denied" }
  }
}

const readOrAsk = async () => {
  const permission = await cameraPermissions.read()
  return permission.status === "undetermined" ? cameraPermissions.request() : permission
}

/** The camera permission, kept up to date; asks for it at once while the student has not decided. */
export const useCameraPermission = () => {
  const [permission, setPermission] = useState<CameraPermission>()

  const read = useCallback(() => void orRefused(cameraPermissions.read()).then(setPermission), [])
  const request = useCallback(() => void orRefused(cameraPermissions.request()).then(setPermission), [])

  useEffect(() => {
    void orRefused(readOrAsk()).then(setPermission)
    return cameraPermissions.onChange(read)
  }, [read])
  useAppFocus(read)

  return { permission, request }
}
