/*
 * Holds the latest answer about a permission in state. Answers come from a first read on mount,
 * from request, from the source's own change events and from useAppFocus. They all pass through
 * keep, which turns a failure into a refusal.
 */
import { useCallback, useEffect, useState } from "react"

import type { CameraPermission, CameraPermissions } from "@/platform/camera/contract"
import { logger } from "@/utils/logger/LoggerIndex"
import { useAppFocus } from "@/utils/navigation/useAppFocus"

/**
 * A rejection becomes a refusal that may be asked for again, so callers get an answer instead of
 * waiting on undefined.
 */
const orRefused = async (answer: Promise<CameraPermission>): Promise<CameraPermission> => {
  try {
    return await answer
  } catch (error) {
    logger.error(error, "Failed to get a permission")
    return { granted: false, canAskAgain: true, status: "denied" }
  }
}

/**
 * Only an undetermined status leads to a request; one already granted or denied is returned as
 * read.
 */
const readOrAsk = async (permissions: CameraPermissions) => {
  const permission = await permissions.read()
  return permission.status === "undetermined" ? permissions.request() : permission
}

type Options = {
  /** Asks a user who has not decided yet, rather than waiting for `request`. */
  asksAtOnce?: boolean
}

/** A permission, kept up to date; not known at first. */
export const usePermission = (permissions: CameraPermissions, { asksAtOnce = false }: Options = {}) => {
  const [permission, setPermission] = useState<CameraPermission>()
  const keep = useCallback(
    (answer: Promise<CameraPermission>) => void orRefused(answer).then(setPermission),
    [],
  )
  const read = useCallback(() => keep(permissions.read()), [keep, permissions])
  const request = () => keep(permissions.request())

  useEffect(() => {
    keep(asksAtOnce ? readOrAsk(permissions) : permissions.read())
    return permissions.onChange(read)
  }, [keep, read, permissions, asksAtOnce])
  useAppFocus(read)

  return { permission, request }
}
