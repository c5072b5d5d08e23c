import Animated from "react-native-reanimated"
import { Pressable } from "./Pressable"

export const AnimatedPressable = Animated.createAnimatedComponent(Pressable)
