/** "origin" means the server that the page came from, so that one build serves any port. */
const setting = process.env.EXPO_PUBLIC_BACKEND_URL || "http://localhost:4100"

/** The local backend: the server of the development and testing channels. */
export const LOCAL_BACKEND_URL = setting === "origin" ? globalThis.location.origin : setting
