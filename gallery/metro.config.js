const { join } = require("node:path")
const { getDefaultConfig } = require("expo/metro-config")

const { resolver } = require("../metro.config")

const root = join(__dirname, "..")
const config = getDefaultConfig(__dirname)

// The gallery draws the app's own components, with the app's own libraries.
config.watchFolders = ["app", "assets", "node_modules"].map((folder) => join(root, folder))
config.resolver.nodeModulesPaths = [join(root, "node_modules")]
config.resolver.resolveRequest = resolver.resolveRequest

module.exports = config
