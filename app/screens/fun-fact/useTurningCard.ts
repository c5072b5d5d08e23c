/*
 * Turns a rotation gesture into the card's angle. The angle lives in shared values and moves the
 * card without a React render, and React state changes only once, when the turn is complete.
 */
import { useMemo, useState } from "react"
import { useAnimatedStyle, useSharedValue } from "react-native-reanimated"
import { Gesture } from "react-native-gesture-handler"
import { scheduleOnRN } from "react-native-worklets"
import { INITIAL_FUN_FACT_ANGLE } from "@/modules/company/detail/fun-fact/funFactAngle"
import { FULL_TURN, turnFunFact } from "./turnFunFact"

/** A card that two fingers anywhere on the screen turn. */
export const useTurningCard = () => {
  const [isTurnedFully, setIsTurnedFully] = useState(false)
  const angle = useSharedValue(INITIAL_FUN_FACT_ANGLE)
  // A gesture's rotation counts from its own start, so the angle at that moment has to be kept: 3
  // from before and 1 now make 4.
  const startAngle = useSharedValue(0)

  // Memoized so that a render in the middle of a turn doesn't replace the gesture.
  const gesture = useMemo(
    () =>
      Gesture.Rotation()
        .onStart(() => startAngle.set(angle.get()))
        .onUpdate(({ rotation }) => {
          const turned = turnFunFact(angle.get(), startAngle.get(), rotation)
          // A finished turn keeps returning the same angle, so this also stops the state from
          // being set again.
          if (turned === angle.get()) return
          angle.set(turned)
          // The handler runs on the UI thread, from where React state has to be set by way of the
          // RN thread. Comparing exactly works because the clamp returns FULL_TURN itself.
          if (Math.abs(turned) === FULL_TURN) scheduleOnRN(setIsTurnedFully, true)
        }),
    [angle, startAngle],
  )
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.value}rad` }] }))
  return { gesture, turn, isTurnedFully }
}
