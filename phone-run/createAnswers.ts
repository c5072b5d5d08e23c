/*
 * Builds the table of answers that native modules give the app, keyed by module and then by
 * method. createNativeModules looks up each call in it: an entry that is a function is called with
 * what the app passed, and any other value is the answer itself, which is why constants can stand
 * here as plain objects. Where the table has no entry, the answer comes from emptyOf. The storage
 * methods share the Map in the parts, so what the app stores lasts as long as that Map.
 */
import reactNative from "react-native/package.json"

import { createAnimations } from "./createAnimations"
import type { createNetwork } from "./createNetwork"
import { createPaymentSheet } from "./createPaymentSheet"
import { readCrashReport } from "./readCrashReport"
import type { PhoneParts } from "./startPhone"

type Callback = (...values: unknown[]) => void

/**
 * A version "1.2.3" becomes the numbers 1, 2 and 3, so PlatformConstants tells the version of the
 * installed package.
 */
const [major, minor, patch] = reactNative.version.split(".").map(Number)
const SCREEN = { width: 390, height: 844, scale: 3, fontScale: 1 }
/**
 * The spread comes first, so that the products replace its width and height: 390 * 3 = 1170 and
 * 844 * 3 = 2532.
 */
const PIXELS = { ...SCREEN, width: SCREEN.width * SCREEN.scale, height: SCREEN.height * SCREEN.scale }
const INSETS = { top: 24, bottom: 24, left: 0, right: 0 }
const FIREBASE = { appConfig: { name: "[DEFAULT]" }, options: { apiKey: "", appId: "", projectId: "" } }
const ONLINE = { type: "wifi", isConnected: true, isInternetReachable: true, details: {} }

const createStorage = ({ storage, report }: PhoneParts) => ({
  multiGet: (keys: string[], answer: Callback) => {
    // Entries keep the order of the keys, and a key that isn't stored gives null instead of being
    // left out.
    const entries = keys.map((key) => [key, storage.get(key) ?? null])
    answer(null, entries)
  },
  multiSet: (entries: [string, unknown][], answer: Callback) => {
    for (const [key, value] of entries) {
      if (typeof value === "string") storage.set(key, value)
      // The module's spec doesn't say so, but Android refuses all else, and iOS ends the app.
      else report(new Error(`RNCAsyncStorage.multiSet: ${key} is ${typeof value}, and has to be string`))
    }
    // Null stands where an error would. A refused value doesn't change that: it is reported, and
    // the other entries are stored.
    answer(null)
  },
  multiRemove: (keys: string[], answer: Callback) => {
    for (const key of keys) storage.delete(key)
    answer(null)
  },
})

/**
 * What the app needs to hear from React Native's modules and its libraries', by module and method. All others answer
 * with the least that their specs allow.
 */
export const createAnswers = (
  parts: PhoneParts,
  { Networking }: ReturnType<typeof createNetwork>,
): Record<string, Record<string, unknown>> => {
  const { app, backendUrl, report } = parts
  return {
    AppState: { getConstants: { initialAppState: "active" } },
    DeviceInfo: {
      getConstants: {
        Dimensions: {
          window: SCREEN,
          screen: SCREEN,
          windowPhysicalPixels: PIXELS,
          screenPhysicalPixels: PIXELS,
        },
        isEdgeToEdge: true,
      },
    },
    NativeIdleCallbacksCxx: {
      // The callback runs from a timer, after the code that asked for it, and is told each time
      // that 10 milliseconds remain.
      requestIdleCallback: (run: Callback) =>
        app.setTimeout(() => run({ didTimeout: false, timeRemaining: () => 10 }), 0),
    },
    NativeRNFBTurboApp: { getConstants: { NATIVE_FIREBASE_APPS: [FIREBASE], FIREBASE_RAW_JSON: "{}" } },
    NativeRNFBTurboMessaging: { hasPermission: 1, getToken: "device-token" },
    NativeMicrotasksCxx: { queueMicrotask: app.queueMicrotask },
    Networking,
    PermissionsAndroid: { checkPermission: true },
    PlatformConstants: {
      getConstants: { reactNativeVersion: { major, minor, patch }, osVersion: "26.2", Version: 35 },
    },
    RNCAsyncStorage: createStorage(parts),
    RNCNetInfo: { getCurrentState: ONLINE },
    RNCSafeAreaContext: {
      getConstants: { initialWindowMetrics: { insets: INSETS, frame: { x: 0, y: 0, ...SCREEN } } },
    },
    RNSentry: {
      initNativeSdk: true,
      // Envelopes in which readCrashReport finds no fault are dropped.
      captureEnvelope: (envelope: string) => {
        const fault = readCrashReport(envelope)
        if (fault) report(fault)
      },
    },
    SourceCode: { getConstants: { scriptURL: "http://localhost:8081/index.bundle" } },
    StripeSdk: createPaymentSheet(backendUrl),
    ...createAnimations(parts),
  }
}
