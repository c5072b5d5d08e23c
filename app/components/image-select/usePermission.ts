/*
 * Keeps one permission in React state. Reads on mount, on a change the platform reports and
 * through `useAppFocus` all end in the same setter, as does a request; a failed answer is logged
 * and leaves the last known value.
 */
import { useCallback, useEffect, useState } from "react"
import type { CameraPermission, CameraPermissions } from "@/platform/camera/contract"
import { useAppFocus } from "@/utils/navigation/useAppFocus"
import { logger } from "@/utils/logger/LoggerIndex"

/** A permission, kept up to date; not known at first. Nobody is asked before `request`. */
export const usePermission = (permissions: CameraPermissions) => {
  const [permission, setPermission] = useState<CameraPermission>()

  // Has to keep its identity: `read` depends on it and the effect on `read`, so a new function in
  // each render would subscribe and read again each time.
  const keep = useCallback(
    (answer: Promise<CameraPermission>) =>
      void answer
        .then(setPermission)
        .catch((error: unknown) => logger.error(error, "Failed to get a permission")),
    [],
  )
  const read = useCallback(() => keep(permissions.read()), [keep, permissions])
  const request = () => keep(permissions.request())

  useEffect(() => {
    read()
    return permissions.onChange(read)
  }, [read, permissions])
  useAppFocus(read)

  return { permission, request }
}
