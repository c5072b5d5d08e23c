/*
 * Shows a career setting as a switch. Its value comes from the account, not from a state of its
 * own, so it moves when the account does. As an observer, the screen follows that change.
 */
import { ScrollView, StyleSheet } from "react-native"
import { observer } from "mobx-react-lite"
import { DetailHeader, Screen, SettingsToggle, Text } from "@/components/ComponentsIndex"
import { SharedDataLink } from "@/components/company/connect/SharedDataLink"
import { useRefusalDialog } from "@/components/dialog/useRefusalDialog"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { spacing } from "@/theme/ThemeIndex"

/**
 * Start of the translation keys below: the title's becomes settings.career.connect-group.title.
 */
const texts = "settings.career.connect-group"

export const CareerSettingsScreen = observer(() => {
  // The switch shows as off while there is no account. A toggle passes no value on, so the store
  // has to work out the new one itself.
  const { account, setAutoConfirmConnect } = useStores().accountService
  const followSaving = useRefusalDialog()
  return (
    <Screen>
      <DetailHeader removeBorder headerTx="settings.career.header-text" />
      <ScrollView contentContainerStyle={styles.content}>
        <Text tx={`${texts}.title`} variant="bodySm" color="textSecondary" marginHorizontal="screenPadding" />
        <SettingsToggle
          titleTx={`${texts}.auto-subscribe-to-post.title`}
          descriptionTx={`${texts}.auto-subscribe-to-post.description`}
          value={account?.enableAutoConfirmConnectCompany ?? false}
          onToggle={() => void followSaving(setAutoConfirmConnect())}
        >
          <SharedDataLink />
        </SettingsToggle>
      </ScrollView>
    </Screen>
  )
})

const styles = StyleSheet.create({ content: { paddingVertical: spacing.containerPaddingMd } })
