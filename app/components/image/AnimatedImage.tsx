/*
 * Makes the themed `Image` animatable by first wrapping it in a class component.
 */
import Animated from "react-native-reanimated"
import { Image } from "./Image"
import { wrapFunctionComponent } from "./wrapFunctionComponent"

export const AnimatedImage = Object.assign(Animated.createAnimatedComponent(wrapFunctionComponent(Image)), {
  displayName: "AnimatedImage",
})
