/** The bundler knows the value, and leaves out what a production build has no use for. */
const isProductionBuild = (process.env.EXPO_PUBLIC_RELEASE_CHANNEL || "production") === "production"

/** "origin" means the server that the page came from, so that one build serves any port. */
const setting = isProductionBuild ? "" : process.env.EXPO_PUBLIC_BACKEND_URL || "http://localhost:4100"

/** The local backend: the server of the development and testing channels. `app.config.ts` has no page to ask. */
export const LOCAL_BACKEND_URL = setting === "origin" ? (globalThis.location?.origin ?? "") : setting

export const TEST_LINKS_ROOT_URL = isProductionBuild ? "" : "https://app-testing.kivo.example"
