// Keeps the parent folder's Jest settings, but runs only the benches.
module.exports = { ...require("../jest.config"), rootDir: "..", testMatch: ["<rootDir>/bench/**/*.bench.ts"] }
