/** Journeys in a real browser, each file with a backend of its own. */
module.exports = {
  rootDir: "..",
  testMatch: ["<rootDir>/e2e/**/*.e2e.ts"],
  testEnvironment: "node",
  testRunner: "<rootDir>/scripts/testRunner.js",
  transform: { "\\.[jt]sx?$": ["babel-jest", { presets: ["babel-preset-expo"] }] },
  testTimeout: 300_000, // each step of a journey has a limit of its own
  setupFilesAfterEnv: ["<rootDir>/e2e/support/retry.js"],
  testSequencer: "<rootDir>/e2e/support/longestFirst.js",
  maxWorkers: "75%",
}
