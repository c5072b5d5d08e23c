/*
 * Draws a category's row, which shows or hides its subject areas on a press and turns a chevron to
 * match. That state lives in the category, so the row in the list and its sticky copy agree. The
 * copy reports its key, by which the list can tell the row underneath to become invisible and
 * leave the focus order.
 */
import { observer } from "mobx-react-lite"
import { useEffect } from "react"
import { StyleSheet } from "react-native"
import { Easing, useAnimatedStyle, useDerivedValue, withTiming } from "react-native-reanimated"
import { AnimatedBox, Icon, labeledCheckboxStyles, Pressable, Text } from "@/components/ComponentsIndex"
import type { SubjectAreaCategory } from "@/models/ModelsIndex"
import { timings } from "@/theme/ThemeIndex"

const HEIGHT = 40
const turn = { duration: timings.quick, easing: Easing.out(Easing.cubic) }

type SubjectAreaCategoryHeaderProps = {
  category: SubjectAreaCategory
  /** The list shows a copy that sticks to its top, and covers this one. */
  isCovered: boolean
  /** Given to that copy. */
  onStick?: (categoryKey: string) => void
}

export const SubjectAreaCategoryHeader = observer((props: SubjectAreaCategoryHeaderProps) => {
  const { category, isCovered, onStick } = props
  // Read in the observer, as MobX doesn't track reads inside a worklet.
  const isExpanded = category.showSubjectAreas
  const progress = useDerivedValue(() => withTiming(isExpanded ? 1 : 0, turn), [isExpanded])
  // Progress 1 is π, half a turn, so the chevron points up when open.
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${progress.value * Math.PI}rad` }] }))
  // The effect would take a returned function as its clean-up, so `onStick` must return nothing.
  useEffect(() => onStick?.(category.key), [onStick, category.key])

  return (
    <Pressable
      role="button"
      aria-hidden={isCovered}
      tabIndex={isCovered ? -1 : 0}
      aria-expanded={isExpanded}
      flexDirection="row"
      alignItems="center"
      minHeight={HEIGHT}
      paddingVertical="relatedContentMarginSm"
      gap="relatedContentMargin"
      backgroundColor="backgroundSecondary"
      style={[labeledCheckboxStyles.container, isCovered && styles.hidden]}
      onPress={category.toggleShowSubjectAreas}
    >
      <Text text={category.name} variant="bodySm" color="textPrimary" numberOfLines={1} flex={1} />
      <AnimatedBox style={turned}>
        <Icon name="chevron-down" color={isExpanded ? "accentPrimary" : undefined} />
      </AnimatedBox>
    </Pressable>
  )
})

/**
 * Opacity keeps the row's place, where removing it would shift the list.
 */
const styles = StyleSheet.create({ hidden: { opacity: 0 } })
