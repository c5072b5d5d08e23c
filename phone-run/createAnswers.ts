import reactNative from "react-native/package.json"

import { createAnimations } from "./createAnimations"
import type { createNetwork } from "./createNetwork"
import { createPaymentSheet } from "./createPaymentSheet"
import type { PhoneParts } from "./startPhone"

type Callback = (...values: unknown[]) => void

const [major, minor, patch] = reactNative.version.split(".").map(Number)
const SCREEN = { width: 390, height: 844, scale: 3, fontScale: 1 }
const INSETS = { top: 24, bottom: 24, left: 0, right: 0 }
const FIREBASE = { appConfig: { name: "[DEFAULT]" }, options: { apiKey: "", appId: "", projectId: "" } }
const ONLINE = { type: "wifi", isConnected: true, isInternetReachable: true, details: {} }

const createStorage = (storage: PhoneParts["storage"]) => ({
  multiGet: (keys: string[], answer: Callback) => {
    const entries = keys.map((key) => [key, storage.get(key) ?? null])
    answer(null, entries)
  },
  multiSet: (entries: [string, string][], answer: Callback) => {
    for (const [key, value] of entries) storage.set(key, value)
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
  const { app, backendUrl, storage } = parts
  return {
    AppState: { getConstants: { initialAppState: "active" } },
    DeviceInfo: {
      getConstants: {
        Dimensions: {
          window: SCREEN,
          screen: SCREEN,
          windowPhysicalPixels: SCREEN,
          screenPhysicalPixels: SCREEN,
        },
        isEdgeToEdge: true,
      },
    },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (run: Callback) =>
        app.setTimeout(() => run({ didTimeout: false, timeRemaining: () => 10 }), 0),
    },
    NativeRNFBTurboApp: { getConstants: { NATIVE_FIREBASE_APPS: [FIREBASE], FIREBASE_RAW_JSON: "{}" } },
    NativeRNFBTurboMessaging: { hasPermission: 1 },
    NativeMicrotasksCxx: { queueMicrotask: app.queueMicrotask },
    Networking,
    PermissionsAndroid: { checkPermission: true },
    PlatformConstants: {
      getConstants: { reactNativeVersion: { major, minor, patch }, osVersion: "26.2", Version: 35 },
    },
    RNCAsyncStorage: createStorage(storage),
    RNCNetInfo: { getCurrentState: ONLINE },
    RNCSafeAreaContext: {
      getConstants: { initialWindowMetrics: { insets: INSETS, frame: { x: 0, y: 0, ...SCREEN } } },
    },
    SourceCode: { getConstants: { scriptURL: "http://localhost:8081/index.bundle" } },
    StripeSdk: createPaymentSheet(backendUrl),
    ...createAnimations(parts),
  }
}
