import { useEffect } from "react"

import { onMemoryWarning } from "@/platform/device/onMemoryWarning"
import { logger } from "@/utils/logger/LoggerIndex"

export const useMemoryWarning = () => {
  useEffect(() => onMemoryWarning((state) => logger.warn(`Memory warning, current app state: ${state}`)), [])
}
