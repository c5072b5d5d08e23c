/*
 * Wraps a badge in a box whose opacity follows the scroll offset from the header's context.
 */
import { Extrapolation, interpolate, useAnimatedStyle } from "react-native-reanimated"
import { Badge, type BadgeProps } from "@/components/badge/Badge"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { useCoverImageContext } from "./CoverImageContext"

/** A badge on the cover, which fades out while the cover collapses. */
export const ImageBadge = (props: BadgeProps) => {
  const { scrollProgress, coverImgTransitionThreshold } = useCoverImageContext()
  // With a threshold of 200, an offset of 50 gives an opacity of 0.75. From 200 on the clamp keeps
  // it at 0, and a pull below 0 keeps it at 1.
  const fade = useAnimatedStyle(
    () => ({
      opacity: interpolate(
        scrollProgress.value,
        [0, coverImgTransitionThreshold],
        [1, 0],
        Extrapolation.CLAMP,
      ),
    }),
    [coverImgTransitionThreshold],
  )
  return (
    <AnimatedBox style={fade}>
      <Badge alignSelf="flex-start" {...props} />
    </AnimatedBox>
  )
}
