/*
 * Draws the bar's shape in a faint shadow colour, one point higher than the backdrop so that an
 * edge shows above it.
 */
import { memo } from "react"
import { View } from "react-native"
import { TabBarShape } from "./TabBarShape"
import { tabBarStyles } from "./tabBarStyles"

export const TabBarMockShadow = memo(() => (
  <View style={tabBarStyles.shadowContainer}>
    <TabBarShape color="shadow" />
  </View>
))
TabBarMockShadow.displayName = "TabBarMockShadow"
