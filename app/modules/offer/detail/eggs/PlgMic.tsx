/*
 * Hides a game in the offer's detail: a dancer jumps to a random place, laughs and grows with each
 * press. Shared values drive the movement, and a reaction watches the count until it reaches
 * COUNT_TO_FIND. Then the dancer gives way to a celebration, and dismissing that sets the egg to
 * "inactive" in the UI store, which removes it all.
 */
import { useState } from "react"
import { StyleSheet } from "react-native"
import { observer } from "mobx-react-lite"
import { useAnimatedReaction, useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated"
import { scheduleOnRN } from "react-native-worklets"
import { AnimatedBox, Pressable, Text } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { CelebrationModal } from "@/modules/hunt/CelebrationModal"
import { WINDOW_WIDTH } from "@/theme/ThemeIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { useScreenOffer } from "../../ScreenOfferContext"
import { useLaugh } from "./useLaugh"

const SIZE = 110
const CLIMB = 400
const COUNT_TO_FIND = 10
const spring = { stiffness: 60, velocity: 0.3 }

/** A dancer who jumps away from each press and grows, until there is no way past them. */
const Dancer = ({ onFound }: { onFound: () => void }) => {
  const { key: offerKey, ownerKey } = useScreenOffer()
  const context = useRecordContext()
  const laugh = useLaugh()
  const [isFound, setIsFound] = useState(false)
  const x = useSharedValue(0)
  const y = useSharedValue(0)
  const count = useSharedValue(0)

  const record = (action: "opn" | "opn_c") =>
    void logger.record({
      ...{ element: "txt", action, target: "egg_plg_mic", context },
      entities: { rootCompanyKeys: [ownerKey], offerKey },
    })
  // A spring can swing around its target and so cross the threshold more than once. The check
  // keeps the find from being recorded again.
  const find = () => {
    if (isFound) return
    setIsFound(true)
    record("opn")
  }
  useAnimatedReaction(
    () => count.value >= COUNT_TO_FIND,
    (isReached, wasReached) => {
      // Acts on the change from below to reached, not on each frame above the threshold. The
      // reaction runs on the UI thread, while setting state and logging belong on the React Native
      // thread.
      if (isReached && !wasReached) scheduleOnRN(find)
    },
  )
  // `x` and `y` aim between 0 and 1, so the stage moves up to the window's width less its own 110,
  // and up to 400 upwards. The scale starts at 0.08 and is 0.68 at a count of 10: 0.08 + 10 *
  // 0.06.
  const dance = useAnimatedStyle(() => ({
    transform: [
      { translateX: x.value * (WINDOW_WIDTH - SIZE) },
      { translateY: y.value * -CLIMB },
      { scale: 0.08 + count.value * 0.06 },
    ],
  }))

  if (isFound) return <CelebrationModal onDismiss={onFound} />

  const jump = () => {
    x.set(withSpring(Math.random(), spring))
    y.set(withSpring(Math.random(), spring))
    count.set(withSpring(count.get() + 1, spring))
    laugh()
    record("opn_c")
  }
  return (
    <AnimatedBox style={[styles.stage, dance]}>
      <Pressable aria-label="🕺" hitSlop={8} onPress={jump}>
        <Text text="🕺" fontSize={90} lineHeight={SIZE} />
      </Pressable>
    </AnimatedBox>
  )
}

export const PlgMic = observer(() => {
  const { easterEggs } = useStores().uiStore
  if (easterEggs.offerMic === "inactive") return null
  return <Dancer onFound={() => easterEggs.setProp("offerMic", "inactive")} />
})

const styles = StyleSheet.create({
  stage: { position: "absolute", left: -20, bottom: -30, width: SIZE, height: SIZE },
})
