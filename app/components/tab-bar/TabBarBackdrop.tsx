/*
 * Fills the tab bar's box with the bar's shape and casts its shadow upwards on iOS and the web.
 */
import { memo } from "react"
import { Platform, StyleSheet, View } from "react-native"
import { colors } from "@/theme/ThemeIndex"
import { TabBarShape } from "./TabBarShape"
import { tabBarStyles } from "./tabBarStyles"

export const TabBarBackdrop = memo(() => (
  <View style={[tabBarStyles.backdropContainer, styles.shadow]}>
    <TabBarShape color="background" />
  </View>
))
TabBarBackdrop.displayName = "TabBarBackdrop"

/**
 * On the web, the `14` after the colour is its alpha: hex 14 is 20, and 20 / 255 is about 0.08,
 * the opacity used on iOS. This needs `colors.shadow` to be a six-digit hex colour.
 */
const styles = StyleSheet.create({
  // Android casts shadows of boxes only, not of shapes: it draws `TabBarMockShadow`.
  shadow: Platform.select({
    ios: {
      shadowColor: colors.shadow,
      shadowOpacity: 0.08,
      shadowRadius: 8,
      shadowOffset: { width: 0, height: -4 },
    },
    web: { filter: `drop-shadow(0 -4px 8px ${colors.shadow}14)` },
    default: {},
  }),
})
