import { types } from "mobx-state-tree"

import type { Language } from "@/i18n/I18nIndex"
import { contactSupport, type SupportMessage } from "@/services/api/settings/contactSupport"
import { logger } from "@/utils/logger/LoggerIndex"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { LanguageModel } from "./LanguageModel"

/** What the device remembers across restarts and sign-outs. A new language restarts the app. */
export const SettingsStoreModel = types
  .model("SettingsStore", {
    beenPromtedForFoodPreferences: false,
    language: types.optional(LanguageModel, "en"),
  })
  .volatile(status("contactSupport"))
  .extend(withEnvironment)
  .views((self) => ({
    get settingsState() {
      const { beenPromtedForFoodPreferences, language } = self
      return { beenPromtedForFoodPreferences, language }
    },
  }))
  .actions((self) => ({
    setLanguage(language: Language) {
      self.language = language
    },
    toggleBeenPromtedForFoodPreferences() {
      self.beenPromtedForFoodPreferences = true
    },
    contactSupport: asyncAction(self, function* (message: SupportMessage): Flow {
      if (self.contactSupportStatus === "pending") return
      yield* runRequest(self, "contactSupport", contactSupport(message), ({ supportKey }) => {
        logger._record("contact_support", { supportKey })
      })
    }),
    resetContactSupportStatus() {
      self.contactSupportStatus = "idle"
    },
  }))
