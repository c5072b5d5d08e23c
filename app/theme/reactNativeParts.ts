import { Dimensions, StyleSheet as NativeStyleSheet } from "react-native"

/** All that the theme-props library uses of React Native. See `metro.config.js`. */
export { Text, TouchableOpacity, View } from "react-native"

/** Every themed component asks for it, and no style follows the window: none needs a state and a listener for that. */
export const useWindowDimensions = () => Dimensions.get("window")

type Styles = { stylesheet: Record<string, unknown> }

const known = new Map<string, Styles>()

/** The library has each component's style made anew, though most are like another's. Browsers take long for each. */
export const StyleSheet = {
  ...NativeStyleSheet,
  create: (styles: Styles) => {
    const key = JSON.stringify(styles)
    let made = known.get(key)
    if (!made) {
      made = NativeStyleSheet.create(styles)
      known.set(key, made)
    }
    return made
  },
}
