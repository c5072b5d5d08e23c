/*
 * Draws the animation with Lottie: the outer view takes the caller's `style` and lets touches
 * through, and the player fills it.
 */
import { StyleSheet, View } from "react-native"
import LottieView from "lottie-react-native"
import type { VectorAnimation as VectorAnimationType } from "./contract"

export const VectorAnimation: VectorAnimationType = ({ animation, resizeMode = "contain", style }) => (
  <View pointerEvents="none" style={style}>
    <LottieView
      source={animation}
      resizeMode={resizeMode}
      autoPlay
      loop={false}
      style={StyleSheet.absoluteFill}
    />
  </View>
)
