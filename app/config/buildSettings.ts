import Constants from "expo-constants"

/**
 * What the build carries besides its release channel. The bundler replaces `process.env.EXPO_PUBLIC_*`
 * by the value, so each has to be written out in full.
 */
const isOn = (value: string | undefined) => value === "1" || value === "true"
const list = (value: string | undefined) =>
  (value ?? "")
    .split(",")
    .map((item) => item.trim())
    .filter(Boolean)

export const APP_VERSION = Constants.expoConfig?.version ?? ""
export const STORE_URL = process.env.EXPO_PUBLIC_STORE_URL || "https://www.kivo.example/app"
/** The student mail domain of the schools that ask for an address of theirs; the sample address in the texts has it. */
export const GUARDED_SCHOOL_EMAIL_DOMAIN =
  process.env.EXPO_PUBLIC_GUARDED_SCHOOL_EMAIL_DOMAIN || "talmu.example"
export const SUPPORT_EMAIL_ADDRESS = process.env.EXPO_PUBLIC_SUPPORT_EMAIL_ADDRESS || "support@kivo.example"

/** Feature flags that developer builds force on, whatever the server says. */
export const ACTIVATE_FEATURE_FLAGS = list(process.env.EXPO_PUBLIC_ACTIVATE_FEATURE_FLAGS)
export const DISABLE_VERSION_BLOCKER = isOn(process.env.EXPO_PUBLIC_DISABLE_VERSION_BLOCKER)
export const EMULATE_NO_INTERNET = isOn(process.env.EXPO_PUBLIC_EMULATE_NO_INTERNET)
export const ACTIVATE_DEBUGGER = isOn(process.env.EXPO_PUBLIC_ACTIVATE_DEBUGGER)
export const ACTIVATE_RECORD_DEBUGGER = isOn(process.env.EXPO_PUBLIC_ACTIVATE_RECORD_DEBUGGER)
/** Gives the user's tickets sample memberships and answers. */
export const ACTIVATE_DUMMIES = isOn(process.env.EXPO_PUBLIC_ACTIVATE_DUMMIES)
/** Only development builds register the scaffold's route, so only they may start on it. */
export const ACTIVATE_SCAFFOLD = __DEV__ && isOn(process.env.EXPO_PUBLIC_ACTIVATE_SCAFFOLD)
/** The screen that the scaffold shows: a name from the tables in `app/developer/scaffold`. */
export const SCAFFOLD = process.env.EXPO_PUBLIC_SCAFFOLD || "BlankSlate"
/** Who signs in there. */
export const SCAFFOLD_CREDENTIALS = __DEV__
  ? {
      email: process.env.EXPO_PUBLIC_SCAFFOLD_EMAIL || "",
      password: process.env.EXPO_PUBLIC_SCAFFOLD_PASSWORD || "",
    }
  : undefined
/** Reads launch links straight from the system, for builds to which no link service leads. */
export const ACTIVATE_DEEP_LINK_TESTING = isOn(process.env.EXPO_PUBLIC_ACTIVATE_DEEP_LINK_TESTING)
