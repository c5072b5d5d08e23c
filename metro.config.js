const { join } = require("node:path")
const { getDefaultConfig } = require("expo/metro-config")

const config = getDefaultConfig(__dirname)

// Settings are written into the code while it is compiled, so each set of them needs a cache of its own.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith("EXPO_PUBLIC_"))
config.cacheVersion = JSON.stringify(settings.sort())

// A module runs when it is first used, so that the first view waits only for what it shows.
const { getTransformOptions } = config.transformer
config.transformer.getTransformOptions = async (...parameters) => {
  const { transform } = await getTransformOptions(...parameters)
  return { transform: { ...transform, inlineRequires: true } }
}

// The browser's build would make an exception for all that leads to Expo, as each `import()` does: Expo's packages
// say that their files do something on loading. They import those first and for that alone, so they run all the same.
const isOfExpo = (path) => /node_modules[\\/]expo(-asset|-modules-core)?[\\/]/.test(path)
const { customSerializer } = config.serializer
config.serializer.customSerializer = (entry, prelude, graph, options) => {
  for (const [path, module] of graph.dependencies) if (isOfExpo(path)) module.sideEffects = null
  return customSerializer(entry, prelude, graph, options)
}

// The theme-props library asks for all of React Native. In a browser that would load lists, animations and more
// before the first view.
const isThemeLibrary = ({ originModulePath }) => originModulePath.includes(join("@shopify", "restyle"))
// React Native Web takes the on-screen keyboard for a smaller window.
const isWindowSize = ({ filePath }) => /react-native-web[\\/].*[\\/]Dimensions[\\/]/.test(filePath)
const ownModule = (path) => ({ type: "sourceFile", filePath: join(__dirname, path) })
config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === "web" && name.startsWith("react-native") && isThemeLibrary(context))
    return ownModule("app/theme/reactNativeParts.ts")
  const found = context.resolveRequest(context, name, platform)
  return isWindowSize(found) ? ownModule("app/platform/pageSize/Dimensions.ts") : found
}

module.exports = config
