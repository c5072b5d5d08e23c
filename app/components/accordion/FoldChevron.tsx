import { type SharedValue, useAnimatedStyle } from "react-native-reanimated"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Icon } from "@/components/icon/Icon"

/** Points down at what can fold out, and up once it has. */
export const FoldChevron = ({ progress }: { progress: SharedValue<number> }) => {
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${progress.value * Math.PI}rad` }] }))
  return (
    <AnimatedBox style={turned}>
      <Icon name="chevron-down" />
    </AnimatedBox>
  )
}
