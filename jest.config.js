const preset = require("jest-expo/jest-preset")
module.exports = {
  ...preset,
  transform: { ...preset.transform, "\\.mjs$": preset.transform["\\.[jt]sx?$"] },
  moduleNameMapper: { ...preset.moduleNameMapper, "^@/(.*)$": "<rootDir>/app/$1" },
  resolver: "react-native-worklets/jest/resolver",
  testPathIgnorePatterns: ["/node_modules/", "/dist/"],
  setupFiles: [...preset.setupFiles, "<rootDir>/jest.setup.js"],
  // mobx and friends ship ESM entry points under the react-native condition; let Babel have them
  transformIgnorePatterns: preset.transformIgnorePatterns.map((p) =>
    p.replace(
      "(.pnpm|",
      "(.pnpm|mobx|@shopify|@gorhom|@stripe|@sentry|firebase|@firebase|supercluster|kdbush|i18n-js|",
    ),
  ),
}
