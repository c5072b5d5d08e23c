const { join } = require("node:path")
const { getDefaultConfig } = require("expo/metro-config")

const root = join(__dirname, "../..")
const config = getDefaultConfig(__dirname)

// The page draws the app's own list, with the app's own libraries.
config.watchFolders = ["app", "assets", "node_modules"].map((folder) => join(root, folder))
config.resolver.nodeModulesPaths = [join(root, "node_modules")]

module.exports = config
