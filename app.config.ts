import type { ExpoConfig } from "expo/config"

const config: ExpoConfig = {
  name: "Kivo",
  slug: "kivo",
  version: "1.0.0",
  scheme: "kivo",
  orientation: "portrait",
  platforms: ["ios", "android", "web"],
  web: { bundler: "metro", output: "single" },
  plugins: [["expo-font", { fonts: ["./assets/fonts"] }]],
  // Raised by one for each update that every student must get at once.
  extra: { criticalIndex: 0 },
}

export default config
