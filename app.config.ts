import type { ExpoConfig } from "expo/config"

import { require as requireTypeScript } from "tsx/cjs/api"

const settings = process.env
const channel = settings.EXPO_PUBLIC_RELEASE_CHANNEL || "production"
const buildNumber = settings.BUILD_NUMBER || "1"

const { appIdentifiers }: typeof import("./app/config/appIdentifiers") = requireTypeScript(
  "./app/config/appIdentifiers",
  __filename,
)
const { BUNDLE_ID, PACKAGE_NAME } =
  appIdentifiers[channel as keyof typeof appIdentifiers] ?? appIdentifiers.production

// A build without an outside service's settings goes without the service.
const servicePlugins: NonNullable<ExpoConfig["plugins"]> = []
if (settings.GOOGLE_SERVICES_ANDROID && settings.GOOGLE_SERVICES_IOS)
  servicePlugins.push("@react-native-firebase/app")
if (settings.SENTRY_ORG && settings.SENTRY_PROJECT)
  servicePlugins.push([
    "@sentry/react-native/expo",
    { organization: settings.SENTRY_ORG, project: settings.SENTRY_PROJECT },
  ])
// Android's maps need a key; without one, opening a map ends the app.
if (settings.GOOGLE_MAPS_ANDROID_KEY)
  servicePlugins.push(["react-native-maps", { androidGoogleMapsApiKey: settings.GOOGLE_MAPS_ANDROID_KEY }])

const config: ExpoConfig = {
  name: "Kivo",
  slug: "kivo",
  version: "1.0.0",
  scheme: "kivo",
  orientation: "portrait",
  platforms: ["ios", "android", "web"],
  icon: "./assets/app/icon.png",
  ios: {
    bundleIdentifier: BUNDLE_ID,
    buildNumber,
    googleServicesFile: settings.GOOGLE_SERVICES_IOS,
  },
  android: {
    package: PACKAGE_NAME,
    versionCode: Number(buildNumber),
    googleServicesFile: settings.GOOGLE_SERVICES_ANDROID,
    adaptiveIcon: { foregroundImage: "./assets/app/icon-foreground.png", backgroundColor: "#F8F3FC" },
  },
  web: { bundler: "metro", output: "single", favicon: "./assets/app/favicon.png" },

  // Downloaded code runs only if it is signed with the certificate's key.
  updates: {
    enabled: Boolean(settings.UPDATES_URL && settings.UPDATES_CERTIFICATE),
    url: settings.UPDATES_URL,
    codeSigningCertificate: settings.UPDATES_CERTIFICATE,
    codeSigningMetadata: settings.UPDATES_CERTIFICATE ? { keyid: "main", alg: "rsa-v1_5-sha256" } : undefined,
    requestHeaders: { "expo-channel-name": channel },
    // Without the check at launch, a critical update could never interrupt the start.
    checkAutomatically: "ON_LOAD",
    fallbackToCacheTimeout: 0,
  },
  runtimeVersion: { policy: "appVersion" },

  plugins: [
    ["expo-font", { fonts: ["./assets/fonts"] }],
    ["expo-splash-screen", { backgroundColor: "#F8F3FC", image: "./assets/app/splash.png", imageWidth: 112 }],
    [
      "expo-build-properties",
      {
        // The local backend speaks plain HTTP.
        android: { usesCleartextTraffic: channel === "development" || channel === "testing" },
        ios: { useFrameworks: "static" },
      },
    ],
    [
      "expo-tracking-transparency",
      { userTrackingPermission: "Kivo uses this to measure how students find events and offers." },
    ],
    [
      "expo-location",
      { locationWhenInUsePermission: "Kivo uses this to show you what is near, and how far it is." },
    ],
    [
      "expo-camera",
      {
        cameraPermission: "Kivo uses this to scan tickets and to take your pictures.",
        microphonePermission: false,
        recordAudioAndroid: false,
      },
    ],
    [
      "expo-calendar",
      {
        calendarPermission: "Kivo uses this to add events to the calendar that you choose.",
        remindersPermission: false,
      },
    ],
    [
      "expo-image-picker",
      {
        photosPermission: "Kivo uses this to let you pick pictures for your profile and your posts.",
        cameraPermission: "Kivo uses this to scan tickets and to take your pictures.",
        microphonePermission: false,
      },
    ],
    [
      "@stripe/stripe-react-native",
      { merchantIdentifier: settings.EXPO_PUBLIC_MERCHANT_IDENTIFIER ?? "", enableGooglePay: true },
    ],
    ...servicePlugins,
  ],

  extra: {
    // Raised by one for each update that every student must get at once.
    criticalIndex: 0,
    // Browsers have no installed build to ask.
    buildNumber,
  },
}

export default config
