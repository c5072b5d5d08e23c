import type { ExpoConfig } from "expo/config"

import { require as requireTypeScript } from "tsx/cjs/api"

const {
  EXPO_PUBLIC_RELEASE_CHANNEL: channel = "production",
  BUILD_NUMBER: buildNumber = "1",
  GOOGLE_SERVICES_ANDROID,
  GOOGLE_SERVICES_IOS,
  SENTRY_ORG,
  SENTRY_PROJECT,
  UPDATES_CERTIFICATE,
  UPDATES_URL,
} = process.env

const { appIdentifiers }: typeof import("./app/config/appIdentifiers") = requireTypeScript(
  "./app/config/appIdentifiers",
  __filename,
)
const { BUNDLE_ID, PACKAGE_NAME } =
  appIdentifiers[channel as keyof typeof appIdentifiers] ?? appIdentifiers.production

/** Plugins of outside services; a build without their settings goes without them. */
const servicePlugins: ExpoConfig["plugins"] = [
  ...(GOOGLE_SERVICES_ANDROID && GOOGLE_SERVICES_IOS ? ["@react-native-firebase/app"] : []),
  ...(SENTRY_ORG && SENTRY_PROJECT
    ? [
        ["@sentry/react-native/expo", { organization: SENTRY_ORG, project: SENTRY_PROJECT }] as [
          string,
          object,
        ],
      ]
    : []),
]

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
    googleServicesFile: GOOGLE_SERVICES_IOS,
  },
  android: {
    package: PACKAGE_NAME,
    versionCode: Number(buildNumber),
    googleServicesFile: GOOGLE_SERVICES_ANDROID,
    adaptiveIcon: { foregroundImage: "./assets/app/icon-foreground.png", backgroundColor: "#F8F3FC" },
  },
  web: { bundler: "metro", output: "single", favicon: "./assets/app/favicon.png" },

  // Downloaded code runs only if it is signed with the certificate's key.
  updates: {
    enabled: Boolean(UPDATES_URL && UPDATES_CERTIFICATE),
    url: UPDATES_URL,
    codeSigningCertificate: UPDATES_CERTIFICATE,
    codeSigningMetadata: UPDATES_CERTIFICATE ? { keyid: "main", alg: "rsa-v1_5-sha256" } : undefined,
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
