import { type PropsWithChildren, useContext, useEffect, useRef, useState } from "react"
import { type StyleProp, View, type ViewStyle } from "react-native"
import Animated, { interpolate, useAnimatedStyle } from "react-native-reanimated"
import { type Endpoint, type Frame, SharedTransitionContext } from "./SharedTransitionContext"

type SharedElementProps = PropsWithChildren<{
  tag: string
  /** Aligns the element, which has to be as wide as its content to travel well. */
  style?: StyleProp<ViewStyle>
}>

const centre = ({ x, y, width, height }: Frame) => ({ x: x + width / 2, y: y + height / 2 })

/**
 * Travels between two screens of a stack with shared elements. Both screens draw an element with the same
 * tag. While the upper one opens or closes, the two move together and fade into each other.
 */
export const SharedElement = ({ tag, style, children }: SharedElementProps) => {
  const transition = useContext(SharedTransitionContext)
  const view = useRef<View>(null)
  const [distance, setDistance] = useState<{ x: number; y: number; scale: number }>()

  useEffect(() => {
    if (!transition) return

    const element: Endpoint = {
      measure: (onMeasured) =>
        view.current?.measureInWindow((x, y, width, height) => onMeasured({ x, y, width, height })),
      travelTo: (own, other) =>
        setDistance({
          x: centre(other).x - centre(own).x,
          y: centre(other).y - centre(own).y,
          scale: own.height ? other.height / own.height : 1,
        }),
    }
    if (!transition.isUpper) {
      transition.lowerElements.set(tag, element)
      return () => void transition.lowerElements.delete(tag)
    }

    const counterpart = transition.lowerElements.get(tag)
    counterpart?.measure((lower) =>
      element.measure((upper) => {
        counterpart.travelTo(lower, upper)
        element.travelTo(upper, lower)
      }),
    )
  }, [tag, transition])

  const { progress, isUpper = false } = transition ?? {}
  const travel = useAnimatedStyle(() => {
    if (!progress || !distance) return {}

    const way = isUpper ? 1 - progress.value : progress.value
    return {
      opacity: isUpper ? 1 : 1 - way,
      transform: [
        { translateX: way * distance.x },
        { translateY: way * distance.y },
        { scale: interpolate(way, [0, 1], [1, distance.scale]) },
      ],
    }
  }, [progress, isUpper, distance])

  return (
    <Animated.View style={[style, travel]}>
      <View ref={view} collapsable={false}>
        {children}
      </View>
    </Animated.View>
  )
}
