import type { RefObject } from "react"
import type { FlatList } from "react-native"
import { type DerivedValue, useAnimatedStyle, useDerivedValue, withTiming } from "react-native-reanimated"
import { ActionButton, AnimatedBox } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { spacing, timings } from "@/theme/ThemeIndex"
import { getScrollButtons } from "./getScrollButtons"
import type { ThreadPosition } from "./useThreadScroll"

const MARGIN = spacing.screenPadding

/** Whoever can't see a button can't press it either. One without an opacity is gone at once. */
const useFade = (opacity: DerivedValue<number | undefined>) =>
  useAnimatedStyle(() => ({
    opacity: opacity.value === undefined ? 0 : withTiming(opacity.value, { duration: timings.hypersonic }),
    pointerEvents: opacity.value ? "auto" : "none",
  }))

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
  const up = useFade(useDerivedValue(() => buttons.value?.up))
  const down = useFade(useDerivedValue(() => buttons.value?.down))
  const scrollTo = (offset: number) => listRef.current?.scrollToOffset({ offset, animated: true })

  return (
    <>
      <AnimatedBox position="absolute" style={[{ top: MARGIN, right: MARGIN }, up]}>
        <ActionButton
          icon="arrow-up"
          aria-label={translate("accessibility.to-top")}
          onPress={() => scrollTo(0)}
        />
      </AnimatedBox>
      <AnimatedBox position="absolute" style={[{ bottom: bottomInset + MARGIN, right: MARGIN }, down]}>
        <ActionButton
          icon="arrow-down"
          aria-label={translate("accessibility.to-bottom")}
          onPress={() => scrollTo(contentHeight.get())}
        />
      </AnimatedBox>
    </>
  )
}
