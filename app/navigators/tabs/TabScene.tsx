import type { PropsWithChildren } from "react"
import { StyleSheet, View } from "react-native"
import { Screen } from "react-native-screens"
import { flexStyles } from "@/theme/ThemeIndex"
import { steadyView } from "@/utils/steadyView"

type TabSceneProps = PropsWithChildren<{ isFocused: boolean }>

/** Holds one tab's content. While hidden it is detached from drawing, and screen readers pass it over. */
export const TabScene = ({ isFocused, children }: TabSceneProps) => (
  // Browsers want to hear of it in the outer element, phones in the inner one.
  <Screen enabled activityState={isFocused ? 2 : 0} aria-hidden={!isFocused} style={StyleSheet.absoluteFill}>
    <View {...steadyView} aria-hidden={!isFocused} style={flexStyles.flex}>
      {children}
    </View>
  </Screen>
)
