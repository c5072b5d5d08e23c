import { type SharedValue, useAnimatedStyle } from "react-native-reanimated"
import { AnimatedBox } from "@/components/ComponentsIndex"
import { useTabBarContext } from "@/hooks/HooksIndex"

/** Lifts a footer onto the keyboard. The footer itself keeps clear of what lies below without one. */
export const KeyboardSpacer = ({ keyboardHeight }: { keyboardHeight: SharedValue<number> }) => {
  const { tabBarCompensation } = useTabBarContext()
  const style = useAnimatedStyle(
    () => ({ height: Math.max(0, Math.abs(keyboardHeight.value) - tabBarCompensation) }),
    [tabBarCompensation],
  )
  return <AnimatedBox style={style} />
}
