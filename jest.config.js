const preset = require("jest-expo/jest-preset")

const [babelJest, babelOptions] = preset.transform["\\.[jt]sx?$"]
// Jest's modules have no `import()` of their own
const babel = [babelJest, { ...babelOptions, plugins: ["@babel/plugin-transform-dynamic-import"] }]

module.exports = {
  ...preset,
  transform: { ...preset.transform, "\\.[jt]sx?$": babel, "\\.mjs$": babel },
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    "^@/(.*)$": "<rootDir>/app/$1",
    // As Node takes it. Classes that Babel has rewritten make the stores three times slower.
    "^(mobx|mobx-react-lite)$": "<rootDir>/node_modules/$1/dist/index.js",
  },
  resolver: "react-native-worklets/jest/resolver",
  testRunner: "<rootDir>/scripts/testRunner.js",
  testTimeout: 180_000, // on a busy machine, loading the code alone can take a minute
  testPathIgnorePatterns: ["/node_modules/", "/dist/"],
  setupFiles: [...preset.setupFiles, "<rootDir>/jest.setup.js"],
  // These ship ESM entry points under the react-native condition; let Babel have them
  transformIgnorePatterns: preset.transformIgnorePatterns.map((p) =>
    p.replace("(.pnpm|", "(.pnpm|@shopify|@gorhom|@stripe|@sentry|firebase|@firebase|supercluster|kdbush|"),
  ),
}
