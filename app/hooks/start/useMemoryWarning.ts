/*
 * Logs memory warnings from mount on; what onMemoryWarning returns serves as the effect's cleanup.
 */
import { useEffect } from "react"

import { onMemoryWarning } from "@/platform/device/onMemoryWarning"
import { logger } from "@/utils/logger/logger"

export const useMemoryWarning = () => {
  useEffect(() => onMemoryWarning((state) => logger.warn(`Memory warning, current app state: ${state}`)), [])
}
