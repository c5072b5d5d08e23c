import vm from "node:vm"

import { createDrawnViews } from "./createDrawnViews"
import { createExpo } from "./createExpo"
import { type Callable, createGlobals, type Run } from "./createGlobals"
import { createNativeModules } from "./createNativeModules"
import { createNetwork } from "./createNetwork"
import type { Platform } from "./Platform"
import type { ExpoParts } from "./readExpoModules"
import type { NativeSpec } from "./readNativeSpecs"
import { waitFor } from "./waitFor"

type Options = {
  platform: Platform
  backendUrl: string
  /** The app's settings, as `app.config.ts` gives them. */
  config: object
  /** What the app keeps from start to start. */
  storage: Map<string, string>
  /** Takes all that would end or cripple the app. */
  report: (fault: unknown) => void
}

/** What the stand-ins share. */
export type PhoneParts = Options & {
  /** The app's own global object. */
  app: Record<string, unknown> & Pick<typeof globalThis, "setTimeout" | "queueMicrotask">
  /** Copies plain data into the app's own kinds of objects and arrays, as it knows no others. */
  toApp: (value: unknown) => unknown
  emit: (event: string, value: unknown) => void
}

type Code = {
  script: vm.Script
  specs: Map<string, NativeSpec>
  expoModules: Map<string, ExpoParts>
}

export type Phone = ReturnType<typeof startPhone>

/** In milliseconds: longer than it takes from an answer to the next drawing. */
const QUIET = 100

/** Starts the app as a phone does, with stand-ins for everything native. */
export const startPhone = ({ script, specs, expoModules, ...options }: Options & Code) => {
  let isRunning = true
  const whileRunning =
    (run: Run): Run =>
    (...values) => {
      if (isRunning) run(...values)
    }
  const report = whileRunning(options.report as Run)
  const callable: Callable = {}
  const app = vm.createContext(createGlobals({ callable, report, whileRunning })) as PhoneParts["app"]
  const parse = vm.runInContext("JSON.parse", app) as typeof JSON.parse
  const toApp = (value: unknown) =>
    typeof value === "object" && value !== null ? parse(JSON.stringify(value)) : value
  const emit = whileRunning((event, value) => callable.RCTDeviceEventEmitter!().emit!(event, toApp(value)))

  const parts: PhoneParts = { ...options, report, app, toApp, emit }
  const { drawn, manager } = createDrawnViews(toApp)
  const network = createNetwork(parts)
  const findModule = createNativeModules(parts, specs, network)
  Object.assign(app, {
    global: app,
    nativeFabricUIManager: manager,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => findModule(String(name)) }),
    expo: createExpo(parts, expoModules, network),
  })

  script.runInContext(app)
  callable.AppRegistry!().runApplication!("main", { rootTag: 1, initialProps: {}, fabric: true })
  return {
    app,
    drawn,
    toApp,
    evaluate: (code: string): unknown => vm.runInContext(code, app),
    /** Waits until all that was asked for has come, and is drawn. */
    settle: () =>
      waitFor(
        () => !network.isBusy() && performance.now() - drawn.changedAt > QUIET,
        "the app to come to rest",
      ),
    stop: () => {
      isRunning = false
    },
  }
}
