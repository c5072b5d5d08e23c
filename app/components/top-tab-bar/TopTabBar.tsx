import { forwardRef } from "react"
import { StyleSheet, View } from "react-native"
import { MaterialTopTabBar, type MaterialTopTabBarProps } from "@react-navigation/material-top-tabs"
import { TAB_VIEW_BAR_HEIGHT } from "@/theme/ThemeIndex"

/** The navigator's own tab bar, in a view that can be measured. */
export const TopTabBar = forwardRef<View, MaterialTopTabBarProps>((props, ref) => (
  <View ref={ref} collapsable={false} style={styles.container}>
    <MaterialTopTabBar {...props} />
  </View>
))
TopTabBar.displayName = "TopTabBar"

const styles = StyleSheet.create({
  container: { height: TAB_VIEW_BAR_HEIGHT + StyleSheet.hairlineWidth },
})
