/*
 * Shows the small avatar for a short stretch of scrolling, from the threshold at which the large
 * one hides until it has moved up by its own height. Position and visibility both follow the
 * shared scroll offset.
 */
import { Extrapolation, interpolate, useAnimatedStyle } from "react-native-reanimated"
import { Avatar } from "@/components/avatar/Avatar"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { spacing } from "@/theme/ThemeIndex"
import { useCoverImageContext } from "../CoverImageContext"
import { AVATAR_MIN_SIZE, AVATAR_SIZE_DIFF, COVER_IMG_HEADER_HEIGHT_WITH_PADDING } from "../coverImageLayout"
import type { HeaderAvatarProps } from "./HeaderAvatar"
import { ImageSelect } from "./ImageSelect"

/** Takes over from the large avatar once the cover has collapsed, and slides away under the bar. */
export const HeaderAvatarMini = ({ onEditAvatar, ...avatarProps }: HeaderAvatarProps) => {
  const { scrollProgress, coverImgTransitionThreshold: threshold } = useCoverImageContext()

  const follow = useAnimatedStyle(() => {
    // The start is included because HeaderAvatar hides at exactly the threshold; with a strict
    // comparison neither would show there.
    const isShown = scrollProgress.value >= threshold && scrollProgress.value < threshold + AVATAR_MIN_SIZE
    // It moves up as far as the content scrolls: 20 past the threshold it is shifted by -20, and
    // at 50 it is hidden.
    const translateY = interpolate(
      scrollProgress.value,
      [threshold, threshold + AVATAR_MIN_SIZE],
      [0, -AVATAR_MIN_SIZE],
      Extrapolation.CLAMP,
    )
    return { display: isShown ? "flex" : "none", transform: [{ translateY }] }
  }, [threshold])

  // The extra 15 on the left matches the gap that scaling around the centre leaves beside the
  // large avatar.
  return (
    <AnimatedBox
      position="absolute"
      top={COVER_IMG_HEADER_HEIGHT_WITH_PADDING}
      left={spacing.screenPadding + AVATAR_SIZE_DIFF / 2}
      width={AVATAR_MIN_SIZE}
      height={AVATAR_MIN_SIZE}
      pointerEvents={onEditAvatar ? "box-none" : "none"}
      style={follow}
    >
      <ImageSelect onEditAvatar={onEditAvatar} isMini>
        <Avatar {...avatarProps} size={AVATAR_MIN_SIZE} />
      </ImageSelect>
    </AnimatedBox>
  )
}
