/*
 * Keeps one banner in the "alert" modal host and swaps the card inside it when a newer
 * notification arrives. The outer box owns the slide, the position and the swipe, while the keyed
 * card within flips on its own, so a swap leaves the banner in place.
 */
import { observer } from "mobx-react-lite"
import { useEffect, useState } from "react"
import { GestureDetector } from "react-native-gesture-handler"
import { FadeOutUp, SlideInUp } from "react-native-reanimated"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Modal } from "@/components/ComponentsIndex"
import { NOTIFICATION_HEIGHT } from "@/components/notification/notificationLayout"
import type { Notification } from "@/models/ModelsIndex"
import { timings } from "@/theme/ThemeIndex"
import { NotificationAlert } from "./NotificationAlert"
import { useNotificationAlertGestures } from "./useNotificationAlertGestures"

const entering = new SlideInUp().duration(timings.turtle)
const exiting = new FadeOutUp().duration(timings.bambi)

type AlertOrchestratorProps = { newest: Notification; alerts: readonly Notification[] }

/** Shows the newest alert. Dismissing it dismisses those beneath as well. */
export const AlertOrchestrator = observer(({ newest, alerts }: AlertOrchestratorProps) => {
  // The whole list is cleared, not just the newest, or the next older alert would come up in its
  // turn.
  const { gestureHandler, alertStyle, resetTimer } = useNotificationAlertGestures(() =>
    alerts.forEach((alert) => alert.setShowAlert(false)),
  )

  // A newer alert flips in above the one that leaves.
  const [top, setTop] = useState({ key: newest.key, order: 10 })
  // Setting state while rendering makes React render again at once, and the key check ends the
  // loop. The first card has order 10 and the next 11, so the one that leaves stays beneath.
  if (top.key !== newest.key) setTop({ key: newest.key, order: top.order + 1 })
  // Each new key starts the time afresh, so a replacement doesn't inherit what was left of the
  // older alert's time.
  useEffect(() => resetTimer(), [newest.key, resetTimer])

  return (
    <Modal hostName="alert">
      <GestureDetector gesture={gestureHandler}>
        <AnimatedBox
          role="alert"
          entering={entering}
          exiting={exiting}
          position="absolute"
          left={0}
          right={0}
          height={NOTIFICATION_HEIGHT}
          marginHorizontal="screenPadding"
          style={alertStyle}
        >
          <NotificationAlert key={newest.key} notification={newest} zIndex={top.order} />
        </AnimatedBox>
      </GestureDetector>
    </Modal>
  )
})
