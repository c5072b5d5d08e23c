import type { FirebaseApp } from "firebase/app"
import { initializeAuth } from "firebase/auth"

import { browserPersistence } from "./browserPersistence"

type WithContainer = { container: { providers: Map<string, unknown> } }

export const createAuth = (app: FirebaseApp) => {
  // Counts the library's use, in a database that each sign-in would wait for, even if that never opens.
  ;(app as unknown as WithContainer).container.providers.delete("heartbeat")

  return initializeAuth(app, { persistence: browserPersistence })
}
