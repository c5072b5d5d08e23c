/*
 * Gives a scroll view in browsers a pull-to-refresh indicator. `usePull` follows the finger and
 * calls `onRefresh` on a release far enough down; from then on `refreshing` alone decides whether
 * the indicator stays.
 */
import { useRef } from "react"
import { type RefreshControlProps, StyleSheet, View } from "react-native"
import { Spinner } from "@/components/spinner/Spinner"
import { useTheme } from "@/theme/ThemeIndex"
import { usePull } from "./usePull"

const SIZE = 40
/** Where the indicator stands while the refresh runs. */
const REST_DISTANCE = 56

/** Wraps a scroll view, which hands itself over as the child. */
export const PullToRefresh = ({
  refreshing,
  onRefresh,
  progressViewOffset = 0,
  style,
  children,
}: RefreshControlProps) => {
  const { colors } = useTheme()
  const view = useRef<View>(null)
  const pulledDistance = usePull(view, REST_DISTANCE, () => onRefresh?.())
  const distance = refreshing ? REST_DISTANCE : pulledDistance

  // The scroll view has to be the first child, as `usePull` reads the scroll offset there. With no
  // offset, a pull of 10 puts the indicator's top at -30, mostly clipped by the frame; at rest it
  // stands at 56 - 40 = 16.
  return (
    <View ref={view} style={[style, styles.frame]}>
      {children}
      {distance > 0 && (
        <View
          style={[
            styles.indicator,
            { top: progressViewOffset + distance - SIZE, backgroundColor: colors.background },
          ]}
        >
          <Spinner animating={refreshing || distance >= REST_DISTANCE} hidesWhenStopped={false} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { overflow: "hidden" },
  indicator: {
    position: "absolute",
    alignSelf: "center",
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "none",
    boxShadow: "0 1px 4px rgba(0, 0, 0, 0.25)",
  },
})
