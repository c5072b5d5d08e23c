/*
 * Draws the path to a node as a row of badges that scrolls sideways, with the node itself last.
 * The crumbs come from the node's branch, and their positions decide how many screens a press
 * takes off the navigation stack. The caller hears of the press after that.
 */
import { useRef } from "react"
import { ScrollView, type ScrollViewProps, StyleSheet } from "react-native"
import { FadeInLeft } from "react-native-reanimated"
import { observer } from "mobx-react-lite"
import { StackActions, useNavigation } from "@react-navigation/native"
import { Badge } from "@/components/badge/Badge"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { touchMargin } from "@/components/button/touchMargin"
import { BADGE_HEIGHT } from "@/components/badge/useBadgeDimensions"
import { Icon } from "@/components/icon/Icon"
import { Pressable } from "@/components/pressable/Pressable"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import type { ZyrNode } from "@/models/zyr-node/ZyrNodeModel"
import { colors, spacing, timings, WINDOW_WIDTH } from "@/theme/ThemeIndex"

/**
 * Measured once, as the module loads. In a window 400 wide a crumb gets at most 220, so a long
 * name leaves room for its neighbours.
 */
const BREAD_CRUMB_MAX_WIDTH = 0.55 * WINDOW_WIDTH
const BAR_HEIGHT = 55

const entrance = detailSectionTransition(FadeInLeft)?.duration(timings.bambi)

export type ZyrNodeBreadcrumbsProps = ScrollViewProps & {
  zyrNode: ZyrNode
  onBreadcrumbPress?: (zyrNode: ZyrNode) => void
}

/**
 * Where a node stands below its country. A press on an earlier crumb steps back to it, in a stack that holds one
 * screen a crumb.
 */
export const ZyrNodeBreadcrumbs = observer(
  ({ zyrNode, onBreadcrumbPress, style, ...rest }: ZyrNodeBreadcrumbsProps) => {
    const navigation = useNavigation()
    const bar = useRef<ScrollView>(null)
    // Drops the first entry of the branch, the country. A branch of country, city and school gives
    // city, school and the node. With an empty branch the node stands alone, so lastIndex is never
    // below 0.
    const crumbs = [...zyrNode.branch.slice(1), zyrNode]
    const lastIndex = crumbs.length - 1

    const stepBackTo = (crumb: ZyrNode, index: number) => {
      // With three crumbs lastIndex is 2, so a press on the first pops two screens and a press on
      // the second pops one. The current crumb has no press handler, so the count is never 0.
      navigation.dispatch(StackActions.pop(lastIndex - index))
      onBreadcrumbPress?.(crumb)
    }

    // The caller's props come after the defaults and can replace them, even the scrolling to the
    // end that brings the current crumb into view. Only style is merged with the bar's own.
    return (
      <ScrollView
        ref={bar}
        horizontal
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={() => bar.current?.scrollToEnd({ animated: true })}
        contentContainerStyle={styles.content}
        {...rest}
        style={[styles.bar, style]}
      >
        {crumbs.map((crumb, index) => {
          // Only the last crumb slides in; the earlier ones are there at once.
          const isCurrent = index === lastIndex
          return (
            <AnimatedBox
              key={crumb.key}
              entering={isCurrent ? entrance : undefined}
              flexDirection="row"
              alignItems="center"
            >
              {index > 0 && <Icon name="chevron-right" size={16} marginHorizontal="relatedContentMarginSm" />}
              <Pressable
                aria-current={isCurrent ? "location" : undefined}
                hitSlop={touchMargin(BADGE_HEIGHT)}
                onPress={isCurrent ? undefined : () => stepBackTo(crumb, index)}
              >
                <Badge
                  variant="tertiary"
                  label={crumb.name}
                  labelColorOverride={isCurrent ? "textPrimary" : "textSecondary"}
                  style={styles.crumb}
                />
              </Pressable>
            </AnimatedBox>
          )
        })}
      </ScrollView>
    )
  },
)

/**
 * A scroll view grows to fill its parent by default, which flexGrow 0 prevents.
 */
const styles = StyleSheet.create({
  bar: { flexGrow: 0, height: BAR_HEIGHT, backgroundColor: colors.background },
  content: { alignItems: "center", paddingHorizontal: spacing.screenPadding },
  crumb: { maxWidth: BREAD_CRUMB_MAX_WIDTH },
})
