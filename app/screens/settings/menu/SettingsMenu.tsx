/*
 * Lists the settings screens, followed by sign-out, account deletion, a developer entry in some
 * builds, and the footer. The rows from useSettingsItems navigate, while sign-out and deletion run
 * here and keep their progress in local state. Deletion takes three steps: its row mounts the
 * sheet, the sheet's confirmation calls deleteAccount, and a result of false raises the error
 * toast until it is dismissed.
 */
import { useNavigation } from "@react-navigation/native"
import { useState } from "react"
import { ScrollView } from "react-native"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { observer } from "mobx-react-lite"
import { DetailHeader, ErrorToaster, Screen } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { DeleteAccountSheet } from "./DeleteAccountSheet"
import { MenuFooter } from "./MenuFooter"
import { SettingsMenuItem } from "./SettingsMenuItem"
import { useSettingsItems } from "./useSettingsItems"

/**
 * One of the four flags is enough to bring up the Dev row.
 */
const hasDevScreen = () => __TESTING__ || __STAGING__ || __BACKDOOR__ || __FLAGS__.PROD_STUD_APP_DEBUGGER

export const SettingsMenu = observer(() => {
  const { accountService, authService } = useStores()
  const navigation = useNavigation()
  const { bottom } = useSafeAreaInsets()
  const [isDeleting, setIsDeleting] = useState(false)
  const [hasDeletionFailed, setHasDeletionFailed] = useState(false)
  const [isSigningOut, setIsSigningOut] = useState(false)
  const items = useSettingsItems()

  const signOut = async () => {
    // While this is true the row ignores presses, so a second tap can't start another sign-out.
    setIsSigningOut(true)
    await authService.signOut()
    setIsSigningOut(false)
  }
  const deleteAccount = async () => {
    // Clears the failure of an earlier try, so that its toast doesn't stand while the new one
    // runs.
    setHasDeletionFailed(false)
    // Only an explicit false counts as failed; undefined, for one, shows no error.
    setHasDeletionFailed((await accountService.deleteAccount()) === false)
  }

  return (
    <Screen>
      <DetailHeader headerTx="settings.header-text" />
      <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
        {items.map(({ screen, ...label }) => (
          <SettingsMenuItem
            key={screen}
            {...label}
            onPress={() => navigation.navigate("settingsStack", { screen })}
          />
        ))}
        <SettingsMenuItem
          tx="settings.menu-item.signout"
          isBusy={isSigningOut}
          onPress={() => void signOut()}
        />
        <SettingsMenuItem
          tx="settings.menu-item.delete-account"
          isDestructive
          onPress={() => setIsDeleting(true)}
        />
        {hasDevScreen() && <SettingsMenuItem text="Dev" onPress={() => navigation.navigate("devScreen")} />}
        <MenuFooter />
      </ScrollView>
      {isDeleting && (
        <DeleteAccountSheet onDismiss={() => setIsDeleting(false)} onConfirm={() => void deleteAccount()} />
      )}
      <ErrorToaster
        errorMessage={hasDeletionFailed ? translate("error.generic") : null}
        onDismiss={() => setHasDeletionFailed(false)}
      />
    </Screen>
  )
})
