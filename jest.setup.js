// Prepares the globals and modules that the app's tests run with. It sets the release channel,
// keeps timers from holding up the process, and replaces native modules, which have no counterpart
// in Node, with plain views and functions. Babel's Jest plugin lifts the jest.mock calls above the
// other statements, so their factories load what they need inside themselves. A factory runs when
// its module is first required.
process.env.EXPO_PUBLIC_RELEASE_CHANNEL ||= "development"
require("./app/config/installChannel").installChannel("development")

// What the app still has planned when its tests are over must not hold up the end of the run.
for (const name of ["setInterval", "setTimeout"]) {
  // Keeps the real function before the global is replaced; otherwise the wrapper would call itself
  // without end.
  const start = globalThis[name]
  globalThis[name] = (...parameters) => {
    const timer = start(...parameters)
    // Node's timers are objects with unref, but some environments return a number, which has no
    // such method and is left alone.
    timer.unref?.()
    return timer
  }
}

require("react-native-gesture-handler/jestSetup")
// Loads the real library and changes only its patience. requireActual is needed, as a plain
// require would come back to this mock.
jest.mock("@testing-library/react-native", () => {
  const library = jest.requireActual("@testing-library/react-native")
  library.configure({ asyncUtilTimeout: 20_000 }) // instead of 1 s, which a busy machine exceeds
  return library
})
jest.mock("react-native-keyboard-controller", () => require("react-native-keyboard-controller/jest"))
jest.mock("@react-native-async-storage/async-storage", () =>
  require("@react-native-async-storage/async-storage/jest/async-storage-mock"),
)
jest.mock("@react-native-community/netinfo", () =>
  require("@react-native-community/netinfo/jest/netinfo-mock"),
)
// Every part of the map becomes a plain view, so children and their texts can still be found.
jest.mock("react-native-maps", () => {
  const { createElement, forwardRef, useImperativeHandle } = require("react")
  const { View } = require("react-native")
  const Marker = forwardRef((props, ref) => {
    // Gives code that holds a marker's ref a redraw to call, which a plain view lacks.
    useImperativeHandle(ref, () => ({ redraw: () => {} }))
    return createElement(View, props)
  })
  return { __esModule: true, default: View, Marker, Callout: View, Polygon: View }
})
jest.mock("@stripe/stripe-react-native", () => ({
  ...require("@stripe/stripe-react-native/jest/mock"),
  ...require("@stripe/stripe-react-native/lib/module/types"),
  // Comes after both spreads so that it wins over a provider from them, and renders just its
  // children.
  StripeProvider: ({ children }) => children,
}))
jest.mock("react-native-webview", () => {
  const { View } = require("react-native")
  // The __esModule mark makes a default import take the default field and not the whole object.
  return { __esModule: true, WebView: View, default: View }
})
jest.mock("@gorhom/bottom-sheet", () => ({ __esModule: true, ...require("@gorhom/bottom-sheet/mock") }))
jest.mock("expo-video", () => {
  const { View } = require("react-native")
  return { VideoView: View, useVideoPlayer: () => ({}) }
})
jest.mock("react-native-safe-area-context", () => require("react-native-safe-area-context/jest/mock").default)
jest.mock("@/platform/analytics/analyticsService", () =>
  jest.requireActual("./app/platform/analytics/analyticsService.web"),
)
// Slow to load, and it keeps the process from ending
jest.mock("@sentry/react-native", () => ({
  init: () => {},
  addBreadcrumb: () => {},
  captureException: () => {},
  captureMessage: () => {},
  setContext: () => {},
  setUser: () => {},
  reactNavigationIntegration: () => ({ registerNavigationContainer: () => {} }),
  // Hands back the component unwrapped, so the app renders the same without profiling.
  withProfiler: (component) => component,
  TouchEventBoundary: ({ children }) => children,
}))
