/*
 * Holds the settings that are saved, next to the volatile state of one message to support. Sending
 * keeps the message in the store until support has accepted it, so a failure doesn't lose the
 * text. Signing out clears the message and its status but leaves the language and the food prompt
 * as they are.
 */
import { types } from "mobx-state-tree"

import type { Language } from "@/i18n/I18nIndex"
import type { HttpClient } from "@/services/api/ApiIndex"
import { mayBeDone } from "@/services/api/mayBeDone"
import { contactSupport, type SupportMessage } from "@/services/api/settings/contactSupport"
import { logger } from "@/utils/logger/LoggerIndex"

import { asOpenChange } from "../helpers/asOpenChange"
import { asyncAction, type Flow, type Generation } from "../helpers/asyncAction"
import { resetStatus } from "../helpers/resetStatus"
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
  .volatile(() => ({
    /** On its way to support, or refused. The form holds it again when it opens next. */
    unsentSupportMessage: undefined as SupportMessage | undefined,
    /** Whether support may have the message that failed: nobody can ask. */
    mayHaveReachedSupport: false,
  }))
  .extend(withEnvironment)
  .views((self) => ({
    // Just the saved fields, without the volatile ones about support.
    get settingsState() {
      const { beenPromtedForFoodPreferences, language } = self
      return { beenPromtedForFoodPreferences, language }
    },
  }))
  .actions((self) => ({
    setLanguage(language: Language) {
      self.language = language
    },
    // Only ever sets it to true; a second call changes nothing.
    toggleBeenPromtedForFoodPreferences() {
      self.beenPromtedForFoodPreferences = true
    },
    resetContactSupportStatus() {
      resetStatus(self, "contactSupport")
    },
  }))
  .actions((self) => {
    // Shared by the two actions below: `contactSupport` hands it to `asyncAction`, and
    // `signOutReset` counts it up.
    const messages: Generation = { current: 0 }
    return {
      contactSupport: asyncAction(
        self,
        function* (message: SupportMessage): Flow {
          // Comes before the message is stored, so a second tap can't replace the one on its way.
          if (self.contactSupportStatus === "pending") return
          self.unsentSupportMessage = message
          let isAnswerLost = false
          // Wraps the call to look at the raw result, which is where `mayBeDone` can tell whether
          // a failed request may still have gone through.
          const request = async (client: HttpClient) => {
            const result = await contactSupport(message)(client)
            isAnswerLost = mayBeDone(result)
            return result
          }
          // Runs on success only, so after a failure the message is still there for the form.
          yield* runRequest(self, "contactSupport", asOpenChange(request), ({ supportKey }) => {
            self.unsentSupportMessage = undefined
            logger._record("contact_support", { supportKey })
          })
          // Written after each request, so the answer for an earlier message doesn't linger.
          self.mayHaveReachedSupport = isAnswerLost
        },
        messages,
      ),
      /** Forgets what the user who has signed out wrote. */
      signOutReset() {
        messages.current++
        // Needed even while a message is on its way: `contactSupport` returns at once when the
        // status is "pending", so the next user's message would be dropped.
        self.contactSupportStatus = "idle"
        self.unsentSupportMessage = undefined
      },
    }
  })
