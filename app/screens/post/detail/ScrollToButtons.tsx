/*
 * Lays two buttons over a thread that scroll to its top and its end. The shared values of
 * useThreadScroll pass through getScrollButtons, which gives an opacity for each button. From that
 * useFade makes an animated style and useReach a React state. Scrolling thus moves the styles
 * without a render, and one is asked for only when a button comes or goes.
 */
import { type RefObject, useState } from "react"
import type { FlatList } from "react-native"
import {
  type DerivedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from "react-native-reanimated"
import { scheduleOnRN } from "react-native-worklets"
import { ActionButton, AnimatedBox } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { spacing, timings } from "@/theme/ThemeIndex"
import { hiddenIf } from "@/utils/hiddenIf"
import { getScrollButtons } from "./getScrollButtons"
import type { ThreadPosition } from "./useThreadScroll"

const MARGIN = spacing.screenPadding

/** Whoever can't see a button can't press it either. One without an opacity is gone at once. */
const useFade = (opacity: DerivedValue<number | undefined>) =>
  useAnimatedStyle(() => ({
    opacity: opacity.value === undefined ? 0 : withTiming(opacity.value, { duration: timings.hypersonic }),
    pointerEvents: opacity.value ? "auto" : "none",
  }))

/** Nor reach it by the keyboard. */
const useReach = (opacity: DerivedValue<number | undefined>) => {
  const [isShown, setIsShown] = useState(false)
  useAnimatedReaction(
    () => Boolean(opacity.value),
    (isShownNow, wasShown) => {
      // The reaction runs on the UI thread, while React state has to be set on the other. Only a
      // change between shown and hidden counts: dimming from 1 to 0.2 stays true and sets nothing.
      if (isShownNow !== wasShown) scheduleOnRN(setIsShown, isShownNow)
    },
  )
  return hiddenIf(!isShown)
}

/**
 * The position consists of shared values, not numbers, so these props stay the same while the list
 * scrolls.
 */
type ScrollToButtonsProps = ThreadPosition & {
  listRef: RefObject<FlatList | null>
  /** How much of the list's end lies under the tab bar. */
  bottomInset: number
}

/** Lead to both ends of a long thread. */
export const ScrollToButtons = ({
  listRef,
  bottomInset,
  scrollProgress,
  containerHeight,
  contentHeight,
  isScrolling,
}: ScrollToButtonsProps) => {
  const buttons = useDerivedValue(() =>
    getScrollButtons({
      scrollProgress: scrollProgress.value,
      containerHeight: containerHeight.value,
      contentHeight: contentHeight.value,
      isScrolling: isScrolling.value,
    }),
  )
  // Without any buttons this is undefined, which useFade keeps apart from the 0 at a reached end:
  // the 0 is faded to, undefined isn't.
  const upOpacity = useDerivedValue(() => buttons.value?.up)
  const downOpacity = useDerivedValue(() => buttons.value?.down)
  const up = useFade(upOpacity)
  const down = useFade(downOpacity)
  // Does nothing while the list isn't mounted. The lower button passes the whole content height,
  // which is more than can be scrolled: with 3000 in a list of 600 the last offset is 2400, and
  // the list stops there.
  const scrollTo = (offset: number) => listRef.current?.scrollToOffset({ offset, animated: true })

  // useReach is a hook, though called amid the elements, so neither box may be put behind a
  // condition.
  return (
    <>
      <AnimatedBox {...useReach(upOpacity)} position="absolute" style={[{ top: MARGIN, right: MARGIN }, up]}>
        <ActionButton
          icon="arrow-up"
          aria-label={translate("accessibility.to-top")}
          onPress={() => scrollTo(0)}
        />
      </AnimatedBox>
      <AnimatedBox
        {...useReach(downOpacity)}
        position="absolute"
        style={[{ bottom: bottomInset + MARGIN, right: MARGIN }, down]}
      >
        <ActionButton
          icon="arrow-down"
          aria-label={translate("accessibility.to-bottom")}
          onPress={() => scrollTo(contentHeight.get())}
        />
      </AnimatedBox>
    </>
  )
}
