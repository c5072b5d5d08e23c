/*
 * Shows the setting that subscribes the student to posts automatically, and saves it through the
 * account service.
 */
import { observer } from "mobx-react-lite"
import { ScrollView } from "react-native"
import { DetailHeader, Screen, SettingsToggle, Text } from "@/components/ComponentsIndex"
import { useRefusalDialog } from "@/components/dialog/useRefusalDialog"
import { useStores } from "@/models/root-store/RootStoreIndex"

export const NotificationSettingsScreen = observer(() => {
  const { accountService } = useStores()
  const followSaving = useRefusalDialog()
  // The toggle keeps no state: its value comes from the account and reads as off while there is no
  // account. A press does not pass on the wanted value, so toggleNotification must work it out,
  // and its promise goes to the refusal dialog's hook.
  return (
    <Screen edges={["bottom"]}>
      <DetailHeader removeBorder headerTx="settings.notifications.header-text" />
      <ScrollView>
        <Text
          tx="settings.notifications.threads-group.title"
          variant="bodySm"
          color="textSecondary"
          marginHorizontal="screenPadding"
          marginTop="containerPaddingMd"
        />
        <SettingsToggle
          value={accountService.account?.enableAutoSubscribeToPost ?? false}
          onToggle={() => void followSaving(accountService.toggleNotification())}
          titleTx="settings.notifications.threads-group.auto-subscribe-to-post.title"
          descriptionTx="settings.notifications.threads-group.auto-subscribe-to-post.description"
        />
      </ScrollView>
    </Screen>
  )
})
