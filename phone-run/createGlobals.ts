import type { createTimers } from "./createTimers"

export type Run = (...values: unknown[]) => void

/** What React Native has registered for native code to call, by name. */
export type Callable = Record<string, () => Record<string, Run>>

type Options = {
  callable: Callable
  report: Run
  /** Has a function do nothing once the app has ended. */
  whileRunning: (run: Run) => Run
  timers: ReturnType<typeof createTimers>["timers"]
}

/** The level of messages that `console.warn` has. That of `console.error` is higher. */
const WARNING = 2

/** What the engine and React Native's native side give the app before it starts. */
export const createGlobals = ({ callable, report, whileRunning, timers }: Options) => ({
  ...timers,
  queueMicrotask: (run: Run) => queueMicrotask(whileRunning(run)),
  performance: { now: () => performance.now() },
  nativePerformanceNow: () => performance.now(),
  TextEncoder,
  TextDecoder,
  btoa,
  atob,
  HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker: () => {} },

  nativeLoggingHook: (message: string, level: number) => {
    if (level >= WARNING) report(new Error(message))
  },
  RN$Bridgeless: true,
  RN$registerCallableModule: (name: string, load: Callable[string]) => {
    callable[name] = load
  },
  RN$handleException: (error: unknown, isFatal: boolean, isThrown: boolean) => {
    if (isFatal || isThrown) report(error)
    return true
  },
  __nativeComponentRegistry__hasComponent: () => true,
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
  RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
})
