const expo = require("eslint-config-expo/flat")
const globals = require("globals")

/** The layers from the ground up. Code imports downwards only, so that any layer can be read without those above. */
const LAYERS = ["models", "hooks", "components", "modules", "screens", "navigators"]

const INDEXES = {
  models: "ModelsIndex",
  hooks: "HooksIndex",
  components: "ComponentsIndex",
  modules: "ModulesIndex",
  screens: "ScreensIndex",
}

/** What the browser loads before it shows anything. */
const ENTRY_CODE = [
  "app/main.ts",
  "app/Kivo.tsx",
  "app/start/{StartGate,NetworkInfo,SlowStart,LazyAppMain}.tsx",
  "app/screens/gate/**/{MaintenanceScreen,SlowStartScreen,NetworkTroubleScreen,UpdateScreen}.tsx",
  "app/modules/update/{UpdateMonitor,Reloader}.tsx",
]

const CORE_SERVICES = ["utils", "theme", "i18n", "services", "platform", "config"]

const upwards = (layers, reader) => ({
  group: layers.flatMap((layer) => [`@/${layer}/*`, `@/${layer}/**`]),
  message: `${reader} must not know ${layers.join(", ")}: imports go downwards only.`,
})

const lateBareImport = {
  selector: "ImportDeclaration[specifiers.length>0] ~ ImportDeclaration[specifiers.length=0]",
  message: "Put it first: after other imports, the browser's build drops one that names nothing.",
}

const layerRules = LAYERS.map((layer, level) => ({
  files: [`app/${layer}/**/*.{ts,tsx}`],
  ignores: ["app/models/root-store/**"],
  rules: {
    "no-restricted-imports": [
      "error",
      {
        patterns: [
          ...(level < LAYERS.length - 1 ? [upwards(LAYERS.slice(level + 1), layer)] : []),
          ...(INDEXES[layer]
            ? [
                {
                  group: [`**/${INDEXES[layer]}`],
                  message:
                    "Inside a layer import the module itself: its index would load the whole layer and make cycles.",
                },
              ]
            : []),
        ],
      },
    ],
  },
}))

module.exports = [
  { ignores: ["dist/", "node_modules/", ".expo/", "assets/"] },
  ...expo,
  {
    files: ["**/*.{ts,tsx}"],
    rules: {
      // A missing one keeps values of an earlier render. What an effect only reads goes through `useEvent`.
      "react-hooks/exhaustive-deps": "error",
      "@typescript-eslint/no-restricted-imports": [
        "error",
        {
          paths: [
            {
              name: "react",
              importNames: ["useEffectEvent"],
              message: "It never updates in observers: take useEvent from @/utils/useEvent.",
            },
            {
              name: "mobx-state-tree",
              importNames: ["typecheck"],
              message: "Its errors quote the whole record into reports: take checkType from models/helpers.",
            },
          ],
        },
      ],
      // What an outside thing (a map, a device) is like is known only once it is there.
      "react-hooks/set-state-in-effect": "off",
      "@typescript-eslint/no-explicit-any": "error",
      // An interface that extends a model's instance type gives it a short name and ends its recursion.
      "@typescript-eslint/no-empty-object-type": ["error", { allowInterfaces: "with-single-extends" }],
      // A model's values and their type share a name.
      "@typescript-eslint/no-redeclare": "off",
      // The compiler checks what an import names; these would read every imported file again. Cycles are found by
      // `scripts/checkImports.ts`, in seconds.
      "import/namespace": "off",
      "import/export": "off",
      "import/no-named-as-default": "off",
      "import/no-named-as-default-member": "off",
    },
  },
  ...layerRules,
  {
    files: CORE_SERVICES.map((folder) => `app/${folder}/**/*.{ts,tsx}`),
    rules: {
      "no-restricted-imports": ["error", { patterns: [upwards(LAYERS, "The core services")] }],
    },
  },
  { files: ["app/platform/**/*.{ts,tsx}"], rules: { "no-restricted-syntax": ["error", lateBareImport] } },
  {
    files: ["app/**/*.{ts,tsx}"],
    ignores: ["app/platform/**"],
    rules: {
      "no-restricted-syntax": [
        "error",
        lateBareImport,
        {
          selector: "MemberExpression[object.name='Platform'][property.name='OS']",
          message: "Platform differences stand in app/platform, so that callers never ask where they run.",
        },
      ],
    },
  },
  { files: ["**/*.{js,mjs,cjs}", "scripts/**"], languageOptions: { globals: globals.node } },
  {
    files: ["**/*.test.{ts,tsx}", "jest.*.js", "e2e/**"],
    languageOptions: { globals: { ...globals.jest, ...globals.node } },
  },
  {
    // `useApp` and its like set up a test file; no component is near.
    files: ["e2e/**/*.ts", "**/*.test.{ts,tsx}", "jest.*.js"],
    rules: {
      "react-hooks/rules-of-hooks": "off",
      "react-hooks/immutability": "off",
      "react/display-name": "off",
      "@typescript-eslint/no-require-imports": "off",
    },
  },
  {
    files: ENTRY_CODE,
    rules: {
      "no-restricted-imports": [
        "error",
        {
          patterns: [
            {
              group: [
                "@/*/*Index",
                "!@/theme/ThemeIndex",
                "!@/i18n/I18nIndex",
                "!**/RootStoreIndex",
                "@react-navigation/*",
                "react-native-reanimated",
              ],
              message:
                "The browser loads this code before the first view: import the light module itself, or load the rest late.",
            },
          ],
        },
      ],
    },
  },
]
