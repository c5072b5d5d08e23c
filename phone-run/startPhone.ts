import vm from "node:vm"

import { createDrawnViews } from "./createDrawnViews"
import { createExpo } from "./createExpo"
import { type Callable, createGlobals, type Run } from "./createGlobals"
import { createNativeModules } from "./createNativeModules"
import { createNetwork } from "./createNetwork"
import { createTimers } from "./createTimers"
import { createWaitFor } from "./createWaitFor"
import type { Platform } from "./Platform"
import type { ExpoParts } from "./readExpoModules"
import type { NativeSpec } from "./readNativeSpecs"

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
  /** Throws an error of the app's own kind. */
  fail: (message: string) => never
  emit: (event: string, value: unknown) => void
}

type Code = {
  script: vm.Script
  specs: Map<string, NativeSpec>
  expoModules: Map<string, ExpoParts>
}

export type Phone = ReturnType<typeof startPhone>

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
  const { timers, hasTimers } = createTimers(whileRunning)
  const app = vm.createContext(createGlobals({ callable, report, whileRunning, timers })) as PhoneParts["app"]
  const parse = vm.runInContext("JSON.parse", app) as typeof JSON.parse
  const toApp = (value: unknown) =>
    typeof value === "object" && value !== null ? parse(JSON.stringify(value)) : value
  const fail = vm.runInContext("(message) => { throw new Error(message) }", app) as PhoneParts["fail"]
  const emit = whileRunning((event, value) => callable.RCTDeviceEventEmitter!().emit!(event, toApp(value)))

  const parts: PhoneParts = { ...options, report, app, toApp, fail, emit }
  const { drawn, manager } = createDrawnViews(parts)
  const network = createNetwork(parts)
  const findModule = createNativeModules(parts, specs, network)
  Object.assign(app, {
    global: app,
    nativeFabricUIManager: manager,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => findModule(String(name)) }),
    expo: createExpo(parts, expoModules, network),
  })

  const isBusy = () => network.isBusy() || hasTimers()
  const waitFor = createWaitFor(isBusy)

  script.runInContext(app)
  callable.AppRegistry!().runApplication!("main", { rootTag: 1, initialProps: {}, fabric: true })
  return {
    app,
    drawn,
    toApp,
    evaluate: (code: string): unknown => vm.runInContext(code, app),
    waitFor,
    /** Waits until all that was asked for has come, and is drawn. */
    settle: () => waitFor(() => !isBusy(), "the app to come to rest"),
    stop: () => {
      isRunning = false
    },
  }
}
