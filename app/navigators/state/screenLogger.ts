/*
 * Sends the name, path and params of a screen to analytics and the log, after masking the params
 * and renaming them to snake case.
 */
import { logger } from "@/utils/logger/LoggerIndex"
import { maskSecrets } from "@/utils/secrets"
import type { ActiveRoute } from "./getActiveRoute"

/**
 * Puts "_" before each capital and lowers it: activityKey becomes activity_key.
 */
const toSnakeCase = (name: string) => name.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`)

/**
 * Masking comes before renaming, so maskSecrets sees the params under their original names.
 */
const getLoggedParams = (params: object = {}): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(maskSecrets(params) as object).map(([name, value]) => [toSnakeCase(name), value]),
  )

/** Tells the analytics service and the crash reporter which screen is open. */
export const screenLogger = ({ name, params }: ActiveRoute, screenPath: string) => {
  const loggedParams = getLoggedParams(params)
  void logger.analytics.logScreen({ screen_name: name, screen_path: screenPath, ...loggedParams })
  logger.log(`Current screen: ${name}`, { ...loggedParams, screen_path: screenPath })
}
