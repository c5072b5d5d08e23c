/*
 * Shows the language picker on a page that scrolls, below a header. The styles may stand after the
 * component, as they are read only when it renders.
 */
import { ScrollView, StyleSheet } from "react-native"
import { DetailHeader, Screen } from "@/components/ComponentsIndex"
import { LanguagePicker } from "@/modules/ModulesIndex"
import { spacing } from "@/theme/ThemeIndex"

export const GeneralSettings = () => (
  <Screen edges={["bottom"]}>
    <DetailHeader removeBorder headerTx="settings.general.header-text" />
    <ScrollView contentContainerStyle={styles.content}>
      <LanguagePicker />
    </ScrollView>
  </Screen>
)

const styles = StyleSheet.create({
  content: { paddingHorizontal: spacing.screenPadding, paddingTop: spacing.containerPaddingMd },
})
