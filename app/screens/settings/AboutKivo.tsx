/*
 * Shows one translated text on a page that scrolls. The bottom inset is added to the padding: with
 * 24 and 34, the text could be scrolled until it ends 58 above the edge.
 */
import { ScrollView } from "react-native"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { DetailHeader, Screen, Text } from "@/components/ComponentsIndex"
import { spacing } from "@/theme/ThemeIndex"

export const AboutKivo = () => {
  const { bottom } = useSafeAreaInsets()
  const padding = spacing.scrollPaddingVertical
  return (
    <Screen>
      <DetailHeader headerTx="settings.about-kivo.header-text" />
      <ScrollView
        contentContainerStyle={{
          paddingTop: padding,
          paddingBottom: padding + bottom,
          paddingHorizontal: spacing.screenPadding,
        }}
      >
        <Text tx="settings.about-kivo.body" variant="bodyMd" />
      </ScrollView>
    </Screen>
  )
}
