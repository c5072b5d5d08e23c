/*
 * Draws one imitation tab and moves it through three phases, all computed in one animated style.
 * It slides in on the entering clock, dims as the pager passes the last tab's slide, and on the
 * leaving clock travels to its end place while a highlight grows behind it.
 */
import { StyleSheet } from "react-native"
import { Extrapolation, interpolate, useAnimatedStyle } from "react-native-reanimated"
import { AnimatedBox, Icon, usePagerContext } from "@/components/ComponentsIndex"
import type { IconName } from "@/components/icon/Icon"
import {
  easeInOut,
  easeOut,
  getProgress,
  SECTION_DURATION,
  STAGE_2_DELAY,
  STAGE_2_DURATION,
  TAB_STAGGER,
  useTimeline,
} from "../timeline"
import { useStage2Entrance } from "../useStage2Entrance"
import { MOCK_TAB_RADIUS, MOCK_TAB_SIZE } from "./getGeometry"

const INACTIVE_TAB_OPACITY = 0.4

type MockTabProps = {
  icon: IconName
  index: number
  tabCount: number
  /**
   * Left offset during the tour; `endX` is the one it travels to as the tour ends.
   */
  x: number
  endX: number
  /**
   * How far down the tab travels on leaving.
   */
  distanceToTabBar: number
}

export const MockTab = ({ icon, index, tabCount, x, endX, distanceToTabBar }: MockTabProps) => {
  const { totalOffset } = usePagerContext()
  const { entering, leaving } = useTimeline()
  const stage2 = useStage2Entrance()

  const style = useAnimatedStyle(() => {
    // Tabs start one stagger apart. The first waits a stagger too, which lets the profile picture,
    // with no delay, go ahead.
    const entrance = easeOut(getProgress(entering.value, (index + 1) * TAB_STAGGER, SECTION_DURATION))
    const exit = easeInOut(getProgress(leaving.value, STAGE_2_DELAY, STAGE_2_DURATION))
    // With 4 tabs, offset 3 gives 1, 3.5 gives 0.7 and 4 gives 0.4.
    const dimmed = interpolate(
      totalOffset.value,
      [tabCount - 1, tabCount],
      [1, INACTIVE_TAB_OPACITY],
      Extrapolation.CLAMP,
    )
    // Leaving undoes the dimming: from 0.4, an exit of 0.5 gives 0.4 + 0.6 * 0.5 = 0.7, and 1
    // gives full opacity. The tab enters from 25 to the left and stays 25 higher until stage 2
    // lowers it.
    return {
      opacity: entrance * (dimmed + (1 - dimmed) * exit),
      transform: [
        { translateX: x + (endX - x) * exit + (entrance - 1) * 25 },
        { translateY: distanceToTabBar * exit + (stage2.value - 1) * 25 },
      ],
    }
  }, [index, tabCount, x, endX, distanceToTabBar])

  const ring = useAnimatedStyle(() => ({
    transform: [{ scale: easeInOut(getProgress(leaving.value, STAGE_2_DELAY, STAGE_2_DURATION)) }],
  }))

  return (
    <AnimatedBox
      position="absolute"
      width={MOCK_TAB_SIZE}
      height={MOCK_TAB_SIZE}
      alignItems="center"
      justifyContent="center"
      style={style}
    >
      <AnimatedBox
        backgroundColor="appOnboardingTabHighlight"
        style={[StyleSheet.absoluteFill, { borderRadius: MOCK_TAB_RADIUS }, ring]}
      />
      <Icon name={icon} />
    </AnimatedBox>
  )
}
