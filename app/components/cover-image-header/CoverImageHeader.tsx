/*
 * Puts together the cover, the compact bar with its fading title and, if given, an avatar in two
 * forms. The cover's height is settled first, the geometry is derived from it, and the collapse
 * threshold then goes with the scroll offset into a context that the cover, its badges and the
 * title read. The caller owns that offset and has to keep it up to date.
 */
import { type ComponentType, useMemo, useRef } from "react"
import type { View } from "react-native"
import type { SharedValue } from "react-native-reanimated"
import { Box, type BoxProps } from "@/components/box/Box"
import { useCoverImgHeight } from "@/hooks/useCoverImgHeight"
import { HeaderAvatar, type HeaderAvatarProps } from "./avatar/HeaderAvatar"
import { HeaderAvatarMini } from "./avatar/HeaderAvatarMini"
import { CoverImage, type CoverImageProps } from "./CoverImage"
import { CoverImageProvider } from "./CoverImageContext"
import { getCoverGeometry } from "./getCoverGeometry"
import { HeaderBar } from "./HeaderBar"
import { HeaderTitle, type HeaderTitleProps } from "./HeaderTitle"

export type CoverImageHeaderProps = Omit<BoxProps, "children"> &
  HeaderTitleProps &
  Omit<CoverImageProps, "geometry"> & {
    /** The content's scroll offset, which drives every animation. */
    scrollProgress: SharedValue<number>
    avatarProps?: HeaderAvatarProps
    ActionsComponent?: ComponentType
    /**
     * Replaces the height from useCoverImgHeight. A 0 counts as given, since only null and
     * undefined fall back.
     */
    coverImgHeight?: number
  }

/** A cover image that collapses into a compact bar as the content scrolls up. */
export const CoverImageHeader = ({
  scrollProgress,
  title,
  titleRef,
  subtitle,
  subtitleRef,
  finalThreshold,
  avatarProps,
  ActionsComponent,
  coverImg,
  coverImgProps,
  coverImgHeight: ownHeight,
  badges,
  ...rest
}: CoverImageHeaderProps) => {
  const headerRef = useRef<View>(null)
  const fullHeight = useCoverImgHeight()
  const coverImgHeight = ownHeight ?? fullHeight
  // Kept until the height changes: the cover's animated height has this object as its dependency,
  // so a new one on each render would set that style up again each time.
  const geometry = useMemo(() => getCoverGeometry(coverImgHeight), [coverImgHeight])
  const { coverImgTransitionThreshold, defaultTitleInterpolationInput } = geometry
  // A stable value spares the context's readers a render when the header renders again with the
  // same offset and threshold.
  const context = useMemo(
    () => ({ scrollProgress, coverImgTransitionThreshold }),
    [scrollProgress, coverImgTransitionThreshold],
  )

  // The avatars are siblings of the box, as its hidden overflow would clip whatever reaches past
  // its edges.
  return (
    <CoverImageProvider value={context}>
      {avatarProps && <HeaderAvatarMini {...avatarProps} />}
      <Box
        ref={headerRef}
        width="100%"
        overflow="hidden"
        borderBottomLeftRadius="s"
        borderBottomRightRadius="s"
        pointerEvents="box-none"
        {...rest}
      >
        <CoverImage {...{ coverImg, coverImgProps, badges, geometry }} />
        <HeaderBar ActionsComponent={ActionsComponent} position="absolute">
          <HeaderTitle
            {...{ title, titleRef, subtitle, subtitleRef, finalThreshold, headerRef }}
            defaultRange={defaultTitleInterpolationInput}
          />
        </HeaderBar>
      </Box>
      {avatarProps && <HeaderAvatar {...avatarProps} coverImgHeight={coverImgHeight} />}
    </CoverImageProvider>
  )
}
