/*
 * Draws the student's picture in a highlight ring, with an arrow beside it. The pager's offset
 * decides the emphasis: dim and ringless through the tab slides, bright, ringed and pointed at on
 * the slide after them. The entering clock scales the picture in, and the leaving clock moves it
 * by the offsets computed here.
 */
import { StyleSheet } from "react-native"
import { Extrapolation, interpolate, useAnimatedStyle } from "react-native-reanimated"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { AnimatedBox, ProfilePicture, usePagerContext } from "@/components/ComponentsIndex"
import { DEFAULT_PROFILE_PIC_SIZE } from "@/components/avatar/avatarLayout"
import { HEADER_TOP_PADDING, spacing, timings } from "@/theme/ThemeIndex"
import {
  easeInOut,
  easeOut,
  getProgress,
  SECTION_DURATION,
  STAGE_2_DELAY,
  STAGE_2_DURATION,
  useTimeline,
} from "../timeline"
import { Arrow } from "./Arrow"
import { MOCK_TAB_RADIUS, MOCK_TAB_SIZE } from "./getGeometry"

const INACTIVE_OPACITY = 0.4
/**
 * The ring's scale at the end of leaving, when it was at full size: 1 * (1 - 0.14 * 1) = 0.86, and
 * 0.93 halfway.
 */
const RING_END_SCALE = 0.86
const MARGIN_TOP = spacing.containerPaddingMd
const MARGIN_RIGHT = spacing.containerPaddingLg
/** Of the picture within its frame. */
const INSET = (MOCK_TAB_SIZE - DEFAULT_PROFILE_PIC_SIZE) / 2

/** The student's picture, where the headers show it. The last slide points at it. */
export const ProfileHint = ({ tabCount }: { tabCount: number }) => {
  const { totalOffset } = usePagerContext()
  const { entering, leaving } = useTimeline()
  const { top } = useSafeAreaInsets()
  // From the picture's right edge during the tour to the screen padding. With a margin of 24, an
  // inset of 4 and a padding of 16 it moves 12 to the right.
  const distanceX = MARGIN_RIGHT + INSET - spacing.screenPadding
  // The picture starts below the top inset, the margin and its own inset, so these are taken from
  // the header's padding. A negative result moves it up.
  const distanceY = HEADER_TOP_PADDING - top - MARGIN_TOP - INSET

  // The translations stand before the scale, so the distances aren't scaled with the picture.
  const frame = useAnimatedStyle(() => {
    const exit = easeInOut(getProgress(leaving.value, STAGE_2_DELAY, STAGE_2_DURATION))
    return {
      opacity: interpolate(
        totalOffset.value,
        [tabCount - 1, tabCount],
        [INACTIVE_OPACITY, 1],
        Extrapolation.CLAMP,
      ),
      transform: [
        { translateX: distanceX * exit },
        { translateY: distanceY * exit },
        { scale: easeInOut(getProgress(entering.value, 0, timings.quick)) },
      ],
    }
  }, [tabCount, distanceX, distanceY])

  const ring = useAnimatedStyle(() => {
    // Up to the last tab's slide the ring is just as large as the picture drawn over it. It grows
    // to the whole frame on the way to the next slide.
    const shown = interpolate(
      totalOffset.value,
      [tabCount - 1, tabCount],
      [DEFAULT_PROFILE_PIC_SIZE / MOCK_TAB_SIZE, 1],
      Extrapolation.CLAMP,
    )
    const exit = easeInOut(getProgress(leaving.value, STAGE_2_DELAY, STAGE_2_DURATION))
    return { transform: [{ scale: shown * (1 - (1 - RING_END_SCALE) * exit) }] }
  }, [tabCount])

  // Starts 0.3 into the last swipe, so the arrow shows after the ring has begun to grow. With 4
  // tabs, offset 3.3 gives 0 and 3.65 gives 0.5. On leaving it fades from the very start.
  const arrow = useAnimatedStyle(
    () => ({
      opacity:
        interpolate(totalOffset.value, [tabCount - 0.7, tabCount], [0, 1], Extrapolation.CLAMP) *
        (1 - easeOut(getProgress(leaving.value, 0, SECTION_DURATION))),
    }),
    [tabCount],
  )

  return (
    <>
      <AnimatedBox
        width={MOCK_TAB_SIZE}
        height={MOCK_TAB_SIZE}
        alignItems="center"
        justifyContent="center"
        alignSelf="flex-end"
        style={[{ marginTop: MARGIN_TOP, marginRight: MARGIN_RIGHT }, frame]}
      >
        <AnimatedBox
          backgroundColor="appOnboardingTabHighlight"
          style={[StyleSheet.absoluteFill, { borderRadius: MOCK_TAB_RADIUS }, ring]}
        />
        <ProfilePicture />
      </AnimatedBox>
      <AnimatedBox position="absolute" top={30} right={100} style={arrow}>
        <Arrow />
      </AnimatedBox>
    </>
  )
}
