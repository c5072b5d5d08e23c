/*
 * Searches for the tools on a made-up machine, so that the tests need no SDK, Java or Xcode.
 */
import { findTools } from "./findTools.mjs"

const ADB = "/home/ada/Android/Sdk/platform-tools/adb"
/**
 * Has all that Android needs; a case overrides only what it lacks.
 */
const machine = {
  system: "linux",
  home: "/home/ada",
  env: {} as Record<string, string>,
  exists: (path: string) => path === ADB,
  runs: (_command: string) => true,
}

// With JAVA_HOME set, a java on the path doesn't help.
test.each([
  ["android", { exists: () => false }, "The Android SDK is missing"],
  [
    "android",
    { env: { JAVA_HOME: "/gone" }, runs: (command: string) => command === "java" },
    "Java is missing",
  ],
  ["ios", {}, "on a Mac only"],
  ["ios", { system: "darwin", runs: () => false }, "Xcode is missing"],
] as const)("says what a build for %s lacks: %j", (platform, lacking, message) => {
  expect(() => findTools[platform]({ ...machine, ...lacking })).toThrow(message)
})

test("finds the SDK where Android Studio puts it, also when the environment names a folder without one", () => {
  // No adb lies under /elsewhere, so the search goes on to the default folder.
  const env = { ANDROID_HOME: "/elsewhere" }
  expect(findTools.android({ ...machine, env })).toEqual({ sdk: "/home/ada/Android/Sdk", adb: ADB })
})
