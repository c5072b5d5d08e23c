import { useCallback, useEffect, useState } from "react"
import type { CameraPermission, CameraPermissions } from "@/platform/camera/contract"
import { useAppFocus } from "@/utils/navigation/useAppFocus"
import { logger } from "@/utils/logger/LoggerIndex"

/** A permission, kept up to date; not known at first. Nobody is asked before `request`. */
export const usePermission = (permissions: CameraPermissions) => {
  const [permission, setPermission] = useState<CameraPermission>()

  const update = useCallback(async (answer: Promise<CameraPermission>) => {
    try {
      setPermission(await answer)
    } catch (error) {
      logger.error(error, "Failed to get a permission")
    }
  }, [])
  const read = useCallback(() => void update(permissions.read()), [update, permissions])
  const request = useCallback(() => void update(permissions.request()), [update, permissions])

  useEffect(() => {
    read()
    return permissions.onChange(read)
  }, [read, permissions])
  useAppFocus(read)

  return { permission, request }
}
