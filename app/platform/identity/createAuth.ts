import AsyncStorage from "@react-native-async-storage/async-storage"
import type { FirebaseApp } from "firebase/app"
import * as auth from "firebase/auth"
import type { Persistence } from "firebase/auth"

import { steadyPersistence } from "./steadyPersistence"

// Phones' edition of the library has it; the types, which are the browser's, don't.
const { getReactNativePersistence } = auth as unknown as {
  getReactNativePersistence(storage: typeof AsyncStorage): Persistence
}

export const createAuth = (app: FirebaseApp) =>
  auth.initializeAuth(app, { persistence: steadyPersistence(getReactNativePersistence(AsyncStorage)) })
