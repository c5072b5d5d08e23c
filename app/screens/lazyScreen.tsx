import { type ComponentType, useCallback, useEffect, useState } from "react"
import { Box } from "@/components/box/Box"
import { Spinner } from "@/components/spinner/Spinner"
import { logger } from "@/utils/logger/LoggerIndex"
import { useReconnection } from "@/utils/useReconnection"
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
  const loadOnce = async () => {
    loaded ??= await load()
  }

  const LazyScreen = (props: Props) => {
    const [Screen, setScreen] = useState(() => loaded)
    const [hasFailed, setHasFailed] = useState(false)

    const open = useCallback(async () => {
      setHasFailed(false)
      try {
        await loadOnce()
        setScreen(() => loaded)
      } catch (error) {
        logger.error(error, "Failed to load a screen")
        setHasFailed(true)
      }
    }, [])
    useEffect(() => {
      if (!loaded) void open()
    }, [open])
    useReconnection(() => {
      if (hasFailed) void open()
    })

    if (Screen)
      return (
        <ErrorBoundary>
          <Screen {...props} />
        </ErrorBoundary>
      )
    if (hasFailed) return <MissingScreen retry={() => void open()} />
    return (
      <Box flex={1} alignItems="center" justifyContent="center">
        <Spinner />
      </Box>
    )
  }
  // The screen itself tries again, and tells of a failure.
  return Object.assign(LazyScreen, { preload: () => loadOnce().catch(() => {}) })
}
