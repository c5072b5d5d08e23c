const { getDefaultConfig } = require("expo/metro-config")

const config = getDefaultConfig(__dirname)

// Settings are written into the code while it is compiled, so each set of them needs a cache of its own.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith("EXPO_PUBLIC_"))
config.cacheVersion = JSON.stringify(settings.sort())

module.exports = config
