/*
 * Offers the app's languages in a select and sends the choice one of two ways, depending on
 * whether there is an account. The selected value is read from the settings store in both cases.
 */
import { observer } from "mobx-react-lite"
import { Select, Spinner } from "@/components/ComponentsIndex"
import { useRefusalDialog } from "@/components/dialog/useRefusalDialog"
import type { Language } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

const languages: { value: Language; label: string }[] = [
  { value: "en", label: "English" },
  { value: "sv", label: "Swedish" },
]

/** A choice restarts the app in that language. */
export const LanguagePicker = observer(() => {
  const { accountService, settingsStore } = useStores()
  const followSaving = useRefusalDialog()
  // The spinner replaces the select while a choice is being saved, so no second one can be made
  // meanwhile.
  if (accountService.updateAccountLanguageStatus === "pending") return <Spinner />

  // With an account the service saves the language and the refusal dialog's hook follows the
  // promise; without one the store is set directly.
  const choose = (language: Language) =>
    accountService.hasAccount
      ? void followSaving(accountService.updateAccountLanguage(language))
      : settingsStore.setLanguage(language)
  return (
    <Select
      labelTx="picker-label.language"
      headerTx="picker-header-text.language"
      data={languages}
      optionExtractor={({ value, label }) => ({ resolver: value, label, value })}
      selectedValue={settingsStore.language}
      onValueChange={(language) => choose(language as Language)}
      disableUnselect
    />
  )
})
