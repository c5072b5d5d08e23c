import type { ExpoConfig } from "expo/config"

import { require as requireTypeScript } from "tsx/cjs/api"

const settings = process.env
const channel = settings.EXPO_PUBLIC_RELEASE_CHANNEL || "production"
const buildNumber = settings.BUILD_NUMBER || "1"

/** Expo translates this file alone; the others need a translator of their own. */
const load = <Module>(path: string) => requireTypeScript(path, __filename) as Module

const { channels } = load<typeof import("./app/config/channels")>("./app/config/channels")
const { permissionTexts } = load<typeof import("./app/config/permissionTexts")>(
  "./app/config/permissionTexts",
)
const { withFreshLaunches } = load<typeof import("./scripts/withFreshLaunches")>(
  "./scripts/withFreshLaunches",
)
const { withPushNotifications } = load<typeof import("./scripts/withPushNotifications")>(
  "./scripts/withPushNotifications",
)
const { withSteadyActivity } = load<typeof import("./scripts/withSteadyActivity")>(
  "./scripts/withSteadyActivity",
)
const { withWebCamera } = load<typeof import("./scripts/withWebCamera")>("./scripts/withWebCamera")

if (!Object.hasOwn(channels, channel))
  throw new Error(
    `No release channel is called "${channel}". EXPO_PUBLIC_RELEASE_CHANNEL takes ${Object.keys(channels).join(", ")}.`,
  )

const { BUNDLE_ID, PACKAGE_NAME, BRANCH_ROOT_URL, DYNAMIC_LINKS_ROOT_URL } =
  channels[channel as keyof typeof channels]
const { en: texts, sv: swedishTexts } = permissionTexts
const PUSH_CHANNEL = { en: "Notifications", sv: "Notiser" }

/** Links under these open the installed app. Their servers have to agree: see docs/shipping.md. */
const linkHosts = [BRANCH_ROOT_URL, DYNAMIC_LINKS_ROOT_URL].map((url) => new URL(url).host)

// A build without an outside service's settings goes without the service.
const servicePlugins: NonNullable<ExpoConfig["plugins"]> = []
if (settings.GOOGLE_SERVICES_ANDROID && settings.GOOGLE_SERVICES_IOS)
  servicePlugins.push("@react-native-firebase/app")
if (settings.SENTRY_ORG && settings.SENTRY_PROJECT)
  servicePlugins.push([
    "@sentry/react-native/expo",
    { organization: settings.SENTRY_ORG, project: settings.SENTRY_PROJECT },
  ])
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
    appleTeamId: settings.APPLE_TEAM_ID,
    // HTTPS is all the encryption there is, which Apple would ask about at each upload.
    config: { usesNonExemptEncryption: false },
    googleServicesFile: settings.GOOGLE_SERVICES_IOS,
    // With them, Expo asks for a certificate even for simulators.
    associatedDomains: settings.APPLE_TEAM_ID ? linkHosts.map((host) => `applinks:${host}`) : undefined,
    entitlements: { "aps-environment": channel === "development" ? "development" : "production" },
  },
  android: {
    package: PACKAGE_NAME,
    versionCode: Number(buildNumber),
    // What the app keeps belongs to the device: the session, and which permissions it has asked for.
    allowBackup: false,
    googleServicesFile: settings.GOOGLE_SERVICES_ANDROID,
    intentFilters: [
      {
        action: "VIEW",
        autoVerify: true,
        category: ["BROWSABLE", "DEFAULT"],
        data: linkHosts.map((host) => ({ scheme: "https", host })),
      },
    ],
    permissions: ["android.permission.POST_NOTIFICATIONS"],
    // Packages ask for these on behalf of functions that the app doesn't call.
    blockedPermissions: ["android.permission.SYSTEM_ALERT_WINDOW", "android.permission.WRITE_SETTINGS"],
    adaptiveIcon: { foregroundImage: "./assets/app/icon-foreground.png", backgroundColor: "#F8F3FC" },
  },
  locales: {
    en: { ios: texts },
    sv: { ios: swedishTexts, android: { fcm_fallback_notification_channel_label: PUSH_CHANNEL.sv } },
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
        // The push library's iOS packages come through Xcode, which can't link them statically.
        // Without scenes, what is built with Xcode 27 ends at its launch.
        ios: { useFrameworks: "dynamic", enableSceneSupport: true },
      },
    ],
    ["expo-tracking-transparency", { userTrackingPermission: texts.NSUserTrackingUsageDescription }],
    [
      "expo-location",
      {
        locationWhenInUsePermission: texts.NSLocationWhenInUseUsageDescription,
        locationAlwaysPermission: texts.NSLocationAlwaysUsageDescription,
        locationAlwaysAndWhenInUsePermission: texts.NSLocationAlwaysAndWhenInUseUsageDescription,
        motionUsagePermission: texts.NSMotionUsageDescription,
      },
    ],
    [
      "expo-camera",
      {
        cameraPermission: texts.NSCameraUsageDescription,
        microphonePermission: false,
        recordAudioAndroid: false,
      },
    ],
    [
      "expo-calendar",
      {
        calendarPermission: texts.NSCalendarsUsageDescription,
        remindersPermission: false,
      },
    ],
    [
      "expo-image-picker",
      {
        photosPermission: texts.NSPhotoLibraryUsageDescription,
        cameraPermission: texts.NSCameraUsageDescription,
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
    // Without them, the app shows places as text.
    hasAndroidMaps: Boolean(settings.GOOGLE_MAPS_ANDROID_KEY),
  },
}

const withPush: typeof config = withPushNotifications(config, {
  color: "#F36C0D",
  channelName: PUSH_CHANNEL.en,
})

export default [withFreshLaunches, withSteadyActivity, withWebCamera].reduce(
  (written, write) => write(written),
  withPush,
)
