/*
 * Moves a clipping circle over the mock tabs, following the pager's offset. Inside lies a full row
 * of solid icons that gets the opposite transform, so the icons stay put while the circle uncovers
 * them. Position and scale are derived once and read by both styles, which must stay exact
 * inverses.
 */
import { Extrapolation, interpolate, useAnimatedStyle, useDerivedValue } from "react-native-reanimated"
import { AnimatedBox, Box, Icon, usePagerContext } from "@/components/ComponentsIndex"
import type { IconName } from "@/components/icon/Icon"
import { useTimeline } from "../timeline"
import { useStage2Entrance } from "../useStage2Entrance"
import { MOCK_TAB_RADIUS, MOCK_TAB_SIZE } from "./getGeometry"

/** Keeps what is drawn within from growing without end as the circle shrinks away. */
const SMALLEST_SCALE = 0.01

type TabHighlightProps = { icons: IconName[]; places: number[] }

/** A circle that slides from tab to tab, through which their icons show solid and in colour. */
export const TabHighlight = ({ icons, places }: TabHighlightProps) => {
  const { totalOffset } = usePagerContext()
  const { leaving } = useTimeline()
  const stage2 = useStage2Entrance()
  // Just the two ends are used for the slide, so the tabs between them must be evenly spaced. The
  // fallbacks of 0 cover an empty list.
  const lastIndex = places.length - 1
  const first = places[0] ?? 0
  const last = places[lastIndex] ?? 0

  // With 4 tabs from 0 to 300, offset 1.5 gives 150. Past the last tab the circle stays where it
  // is and shrinks.
  const x = useDerivedValue(
    () => interpolate(totalOffset.value, [0, lastIndex], [first, last], Extrapolation.CLAMP),
    [lastIndex, first, last],
  )
  const scale = useDerivedValue(() => {
    const shown = interpolate(totalOffset.value, [lastIndex, lastIndex + 1], [1, 0], Extrapolation.CLAMP)
    // The floor also applies before stage 2 begins, when the product is 0; the inverse below then
    // tops out at 1 / 0.01 = 100.
    return Math.max(shown * stage2.value, SMALLEST_SCALE)
  }, [lastIndex])

  // Hidden at the floor, where a speck would remain, and as soon as leaving starts, when the tabs'
  // own rings grow instead.
  const circle = useAnimatedStyle(() => ({
    opacity: leaving.value > 0 || scale.value === SMALLEST_SCALE ? 0 : 1,
    transform: [{ translateX: x.value }, { scale: scale.value }],
  }))
  // Undoes the circle's steps in reverse order, scale first. Both boxes have the same size and so
  // the same centre, without which the icons would drift. At x 100 and scale 0.5, the row is
  // doubled and shifted by -100, and the icon at 100 stays at 100.
  const standingStill = useAnimatedStyle(() => ({
    transform: [{ scale: 1 / scale.value }, { translateX: -x.value }],
  }))

  return (
    <AnimatedBox
      position="absolute"
      width={MOCK_TAB_SIZE}
      height={MOCK_TAB_SIZE}
      overflow="hidden"
      backgroundColor="appOnboardingTabHighlight"
      style={[{ borderRadius: MOCK_TAB_RADIUS }, circle]}
    >
      <AnimatedBox width={MOCK_TAB_SIZE} height={MOCK_TAB_SIZE} style={standingStill}>
        {icons.map((icon, index) => (
          <Box
            key={index}
            position="absolute"
            left={places[index]}
            width={MOCK_TAB_SIZE}
            height={MOCK_TAB_SIZE}
            alignItems="center"
            justifyContent="center"
          >
            <Icon name={icon} solid color="accentPrimary" />
          </Box>
        ))}
      </AnimatedBox>
    </AnimatedBox>
  )
}
