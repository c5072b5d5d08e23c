/*
 * Moves and shrinks the large avatar with the scroll offset, on the UI thread and without
 * rendering again. It ends at the size and place at which HeaderAvatarMini starts, so the change
 * from one to the other doesn't show.
 */
import { Extrapolation, interpolate, useAnimatedStyle } from "react-native-reanimated"
import { Avatar, type AvatarProps } from "@/components/avatar/Avatar"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { SCROLL_ANIMATION_LIMIT, spacing } from "@/theme/ThemeIndex"
import { useCoverImageContext } from "../CoverImageContext"
import {
  AVATAR_MAX_SIZE,
  AVATAR_SCALE,
  AVATAR_SIZE_DIFF,
  COVER_IMG_HEADER_HEIGHT_WITH_PADDING,
} from "../coverImageLayout"
import { ImageSelect, type ImageSelectProps } from "./ImageSelect"

export type HeaderAvatarProps = AvatarProps & Pick<ImageSelectProps, "onEditAvatar">

/** The avatar on the cover's bottom edge. It shrinks until the small avatar takes over. */
export const HeaderAvatar = ({
  onEditAvatar,
  coverImgHeight,
  ...avatarProps
}: HeaderAvatarProps & { coverImgHeight: number }) => {
  const { scrollProgress, coverImgTransitionThreshold: threshold } = useCoverImageContext()
  // Half of the avatar hangs below the cover: with a cover of 200 it starts at 160.
  const top = coverImgHeight - AVATAR_MAX_SIZE / 2
  // Scaling works around the centre, so the shrunk avatar of 50 has 15 free above it in its box of
  // 80. Starting 15 higher puts its visible edge right below the collapsed header.
  const collapsedTop = COVER_IMG_HEADER_HEIGHT_WITH_PADDING - AVATAR_SIZE_DIFF / 2

  // Pulling down moves the avatar along one to one, up to the limit. Both interpolations are
  // clamped, so it neither grows beyond its full size nor shrinks below the small one.
  const follow = useAnimatedStyle(() => {
    const offset = scrollProgress.value
    return {
      // Hidden also from touches, the keyboard and screen readers.
      display: offset < threshold ? "flex" : "none",
      top: interpolate(
        offset,
        [-SCROLL_ANIMATION_LIMIT, 0, threshold],
        [top + SCROLL_ANIMATION_LIMIT, top, collapsedTop],
        Extrapolation.CLAMP,
      ),
      transform: [{ scale: interpolate(offset, [0, threshold], [1, AVATAR_SCALE], Extrapolation.CLAMP) }],
    }
  }, [threshold, top])

  // Without a handler for a new image the avatar takes no touches at all.
  return (
    <AnimatedBox
      position="absolute"
      left={spacing.screenPadding}
      width={AVATAR_MAX_SIZE}
      height={AVATAR_MAX_SIZE}
      pointerEvents={onEditAvatar ? "box-none" : "none"}
      style={follow}
    >
      <ImageSelect onEditAvatar={onEditAvatar}>
        <Avatar {...avatarProps} size={AVATAR_MAX_SIZE} />
      </ImageSelect>
    </AnimatedBox>
  )
}
