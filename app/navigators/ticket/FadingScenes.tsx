/*
 * Draws a list of scenes on top of each other and fades the upper one in or out as the list
 * changes. A removed scene is remembered in state and drawn until its fade has ended, though the
 * caller no longer passes it. One shared progress value, from 0 to 1, drives both the opacity and
 * the shared-element transitions below, which get it through context.
 */
import { type ReactElement, useEffect, useMemo, useState } from "react"
import { StyleSheet, View } from "react-native"
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated"
import { scheduleOnRN } from "react-native-worklets"
import { flexStyles, timings } from "@/theme/ThemeIndex"
import { SharedTransitionContext } from "@/utils/navigation/shared-element/SharedTransitionContext"
import type { Endpoint } from "@/utils/navigation/shared-element/SharedTransitionContext"
import { hiddenIf } from "@/utils/hiddenIf"
import { useEvent } from "@/utils/useEvent"

type Scene = { key: string; element: ReactElement }

const duration = timings.quick

/** Draws the scenes above each other. The top one fades in, and stays until it has faded out again. */
export const FadingScenes = ({ scenes }: { scenes: Scene[] }) => {
  // The list must hold at least one scene.
  const top = scenes[scenes.length - 1]!
  const [upper, setUpper] = useState(top)
  const isClosing = scenes.every(({ key }) => key !== upper.key)
  // When [A, B] becomes [A], upper is still B and is missing from the list, so [A, B] is drawn
  // while B fades out.
  const shown = isClosing ? [...scenes, upper] : scenes

  // Starts at 1 when there is already a scene above another, so it is there at once instead of
  // fading in on mount.
  const progress = useSharedValue(scenes.length > 1 ? 1 : 0)
  const fade = useAnimatedStyle(() => ({ opacity: progress.value }))
  const [lowerElements] = useState(() => new Map<string, Endpoint>())
  const lowerTransition = useMemo(
    () => ({ progress, lowerElements, isUpper: false }),
    [progress, lowerElements],
  )
  const upperTransition = useMemo(
    () => ({ progress, lowerElements, isUpper: true }),
    [progress, lowerElements],
  )

  // Follows a newly opened scene during the render, so its fade starts with its first commit.
  // While a scene is closing this has to wait, or that scene would vanish at once.
  if (!isClosing && upper.key !== top.key) setUpper(top)

  const hasUpper = scenes.length > 1
  // Other scenes may have come or gone while the top one faded out.
  const showTop = useEvent(() => {
    // After [A, B, C] has become [A, B] and C has faded to 0, B takes over the animated opacity.
    // It needs 1 again, or it would be invisible.
    progress.set(hasUpper ? 1 : 0)
    setUpper(top)
  })
  useEffect(() => {
    if (isClosing) {
      const drop = () => showTop()
      // The callback runs on the UI thread, so the state change is sent back to the React Native
      // thread. An interrupted fade reports false and drops nothing.
      progress.set(withTiming(0, { duration }, (isFinished) => isFinished && scheduleOnRN(drop)))
    } else if (hasUpper) {
      progress.set(withTiming(1, { duration }))
    }
  }, [upper.key, isClosing, hasUpper, progress, showTop])

  return (
    <View style={flexStyles.flex}>
      {shown.map(({ key, element }, index) => {
        // The bottom scene never takes the fading style, so there is something solid beneath the
        // upper one.
        const isUpper = index > 0 && index === shown.length - 1
        // A closing scene is no longer the top of the list: it takes no touches while it fades,
        // and the scene beneath already does.
        const isFocused = key === top.key

        return (
          <SharedTransitionContext.Provider key={key} value={isUpper ? upperTransition : lowerTransition}>
            <Animated.View
              {...hiddenIf(!isFocused)}
              pointerEvents={isFocused ? "auto" : "none"}
              style={[StyleSheet.absoluteFill, isUpper && fade]}
            >
              {element}
            </Animated.View>
          </SharedTransitionContext.Provider>
        )
      })}
    </View>
  )
}
