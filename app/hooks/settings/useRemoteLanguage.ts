/*
 * Sends the language on mount unless a stored flag says it was taken, and stores that flag once
 * the store's update status is done. A failed update leaves no flag, so the next mount tries
 * again.
 */
import { when } from "mobx"
import { useEffect } from "react"

import { useStores } from "@/models/root-store/RootStoreIndex"
import { load, save } from "@/platform/keyValueStore/keyValueStore"
import { logger } from "@/utils/logger/LoggerIndex"

const STORAGE_KEY = "remote_lang_set"

/** Tells the account which language the app speaks, once for each installation. */
export const useRemoteLanguage = () => {
  const { accountService, settingsStore } = useStores()

  useEffect(() => {
    const sendLanguage = async () => {
      try {
        if (await load(STORAGE_KEY)) return
        await accountService.updateAccountLanguage(settingsStore.language, false)
      } catch (error) {
        logger.error(error)
      }
    }
    void sendLanguage()

    // The disposer is the effect's cleanup, so an unmounted hook stops waiting.
    return when(
      () => accountService.updateAccountLanguageStatus === "done",
      () => save(STORAGE_KEY, true).catch(logger.error),
    )
  }, [accountService, settingsStore])
}
