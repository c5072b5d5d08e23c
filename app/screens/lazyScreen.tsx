import { type ComponentType, useCallback, useEffect, useState } from "react"
import { Box } from "@/components/box/Box"
import { Spinner } from "@/components/spinner/Spinner"
import { useAutoRetry } from "@/hooks/useAutoRetry"
import { codeLoading } from "@/platform/codeLoading/codeLoading"
import type { CodeFault } from "@/platform/codeLoading/contract"
import { logger } from "@/utils/logger/LoggerIndex"
import { ErrorBoundary } from "./gate/ErrorBoundary/ErrorBoundary"
import { MissingScreen } from "./MissingScreen"

/**
 * A screen whose code is loaded when the screen first opens, and whose failure leaves the others alone:
 * `lazyScreen(async () => (await import("./map/MapScreen")).MapScreen)`
 *
 * `preload` has the code ready for a screen that is about to open.
 */
export const lazyScreen = <Props extends object>(load: () => Promise<ComponentType<Props>>) => {
  let loaded: ComponentType<Props> | undefined
  // On a bad connection, a request may well fail and the next one pass.
  const loadOnce = async () => {
    loaded ??= await load().catch(load)
  }

  const LazyScreen = (props: Props) => {
    const [Screen, setScreen] = useState(() => loaded)
    const [fault, setFault] = useState<CodeFault>()

    const open = useCallback(async () => {
      setFault(undefined)
      try {
        await loadOnce()
        setScreen(() => loaded)
      } catch (error) {
        logger.error(error, "Failed to load a screen")
        setFault(await codeLoading.mend())
      }
    }, [])
    useEffect(() => {
      if (!loaded) void open()
    }, [open])
    useAutoRetry(fault === "connection" ? "error" : "idle", () => void open())

    if (Screen)
      return (
        <ErrorBoundary>
          <Screen {...props} />
        </ErrorBoundary>
      )
    if (fault) return <MissingScreen fault={fault} retry={() => void open()} />
    return (
      <Box flex={1} alignItems="center" justifyContent="center">
        <Spinner />
      </Box>
    )
  }
  // The screen itself tries again, and tells of a failure.
  return Object.assign(LazyScreen, { preload: () => loadOnce().catch(() => {}) })
}
