export type Run = (...values: unknown[]) => void

/** What React Native has registered for native code to call, by name. */
export type Callable = Record<string, () => Record<string, Run>>

type Options = {
  callable: Callable
  report: Run
  /** Has a function do nothing once the app has ended. */
  whileRunning: (run: Run) => Run
}

/** How long a frame takes, in milliseconds. */
const FRAME = 16
/** The level of messages that `console.error` has. */
const ERROR = 3

/** What the engine and React Native's native side give the app before it starts. */
export const createGlobals = ({ callable, report, whileRunning }: Options) => ({
  setTimeout: (run: Run, delay?: number, ...values: unknown[]) =>
    setTimeout(whileRunning(run), delay, ...values),
  setInterval: (run: Run, delay?: number, ...values: unknown[]) =>
    setInterval(whileRunning(run), delay, ...values),
  clearTimeout,
  clearInterval,
  queueMicrotask: (run: Run) => queueMicrotask(whileRunning(run)),
  requestAnimationFrame: (run: Run) => setTimeout(() => whileRunning(run)(performance.now()), FRAME),
  cancelAnimationFrame: clearTimeout,
  performance: { now: () => performance.now() },
  nativePerformanceNow: () => performance.now(),
  TextEncoder,
  TextDecoder,
  btoa,
  atob,
  HermesInternal: { hasPromise: () => true },

  nativeLoggingHook: (message: string, level: number) => {
    if (level >= ERROR) console.error(message)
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
