/** All that the theme-props library uses of React Native. See `metro.config.js`. */
export { StyleSheet, Text, TouchableOpacity, View, useWindowDimensions } from "react-native"
