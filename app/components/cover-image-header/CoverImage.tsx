/*
 * Draws the cover image at a height driven by scrolling, with badges at its lower left and a dark
 * overlay on top. The scroll offset and the collapse threshold come from the header's context,
 * while the height's range comes from the geometry prop. Both animated styles read the shared
 * offset themselves, so scrolling changes them without rendering the component again.
 */
import { StyleSheet } from "react-native"
import { Extrapolation, interpolate, useAnimatedStyle } from "react-native-reanimated"
import type { BadgeProps } from "@/components/badge/Badge"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Box } from "@/components/box/Box"
import { Image, type ImageProps } from "@/components/image/Image"
import { useCoverImageContext } from "./CoverImageContext"
import type { getCoverGeometry } from "./getCoverGeometry"
import { ImageBadge } from "./ImageBadge"

const placeholder: number = require("../../../assets/images/cover-image-placeholder.png")

const OVERLAY_OPACITY = 0.85

export type CoverImageProps = {
  coverImg?: ImageProps["source"]
  coverImgProps?: Partial<ImageProps>
  /**
   * A single badge or a list; either is flattened into one list before drawing.
   */
  badges?: BadgeProps | readonly BadgeProps[]
  geometry: ReturnType<typeof getCoverGeometry>
}

/** The cover with its badges. It shrinks and darkens as the content scrolls up, and stretches with a pull. */
export const CoverImage = ({ coverImg, coverImgProps, badges = [], geometry }: CoverImageProps) => {
  const { scrollProgress, coverImgTransitionThreshold } = useCoverImageContext()
  const { coverImgInterpolationInput, coverImgInterpolationOutput } = geometry

  const height = useAnimatedStyle(
    () => ({
      height: interpolate(
        scrollProgress.value,
        coverImgInterpolationInput,
        coverImgInterpolationOutput,
        Extrapolation.CLAMP,
      ),
    }),
    [geometry],
  )
  // Halfway to the threshold the overlay's opacity is 0.425. Beyond it the clamp holds 0.85, and a
  // pull below 0 leaves it at 0.
  const darkness = useAnimatedStyle(
    () => ({
      opacity: interpolate(
        scrollProgress.value,
        [0, coverImgTransitionThreshold],
        [0, OVERLAY_OPACITY],
        Extrapolation.CLAMP,
      ),
    }),
    [coverImgTransitionThreshold],
  )

  // The overlay is drawn last, so it darkens the badges as well as the image. The image's style
  // follows coverImgProps, so a caller's style can't stop it from filling the box.
  return (
    <AnimatedBox
      justifyContent="flex-end"
      alignItems="flex-start"
      padding="screenPadding"
      pointerEvents="none"
      style={height}
    >
      <Image
        aria-hidden
        source={coverImg ?? placeholder}
        {...coverImgProps}
        style={StyleSheet.absoluteFill}
      />
      <Box flexDirection="row" gap="relatedContentMargin">
        {[badges].flat().map((badge, index) => (
          <ImageBadge key={index} {...badge} />
        ))}
      </Box>
      <AnimatedBox backgroundColor="coverImageHeaderOverlay" style={[StyleSheet.absoluteFill, darkness]} />
    </AnimatedBox>
  )
}
