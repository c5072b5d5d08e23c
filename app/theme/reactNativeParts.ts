import { Dimensions } from "react-native"

/** All that the theme-props library uses of React Native. See `metro.config.js`. */
export { StyleSheet, Text, TouchableOpacity, View } from "react-native"

/** Every themed component asks for it, and no style follows the window: none needs a state and a listener for that. */
export const useWindowDimensions = () => Dimensions.get("window")
