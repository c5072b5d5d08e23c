import { useEffect, useRef } from "react"
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  type ViewStyle,
} from "react-native"
import type { HorizontalList as Contract } from "./contract"

/** Browsers don't tell the end of a scroll by themselves: it is when no more events come. */
const REST_DELAY = 150

export const HorizontalList: Contract = ({ onScroll, onMomentumScrollEnd, style, ...rest }) => {
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(restTimer.current), [])

  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    onScroll?.(event)
    clearTimeout(restTimer.current)
    restTimer.current = setTimeout(() => onMomentumScrollEnd?.(event), REST_DELAY)
  }
  return (
    <FlatList {...rest} horizontal onScroll={follow} scrollEventThrottle={16} style={[styles.list, style]} />
  )
}

// A swipe beyond the first item would leave the page.
const styles = StyleSheet.create({ list: { overscrollBehaviorX: "contain" } as ViewStyle })
