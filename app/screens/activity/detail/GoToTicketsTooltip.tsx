/*
 * Shows a tip over the header's actions for an account that holds tickets. It renders through a
 * Modal into the host that the screen mounts under the same route key, so both must build the name
 * with getTicketTooltipHost. On focus it brings the list back to the top once, and from then on
 * its opacity follows the shared flag.
 */
import { type RefObject, useCallback, useRef } from "react"
import type { FlatList } from "react-native"
import {
  FadeIn,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from "react-native-reanimated"
import { observer } from "mobx-react-lite"
import { useFocusEffect, useRoute } from "@react-navigation/native"
import { AnimatedBox, Modal, TooltipContent } from "@/components/ComponentsIndex"
import { ACTION_BUTTON_DIAMETER } from "@/components/button/ActionButton"
import { ACTION_ITEM_FULL_WIDTH } from "@/components/cover-image-header/actions/QuickActionSlot"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { useScreenActivity } from "@/modules/ModulesIndex"
import { HEADER_HEIGHT_WITH_PADDING, spacing, WINDOW_WIDTH } from "@/theme/ThemeIndex"
import { getTicketTooltipHost } from "./getTicketTooltipHost"

/**
 * The tip is as wide as the window, so RIGHT shifts its centre, not its edge. With a padding of
 * 16, items of 48, a button of 40 and a window of 400, RIGHT is 16 + 96 + 20 - 200 = -68, which
 * puts the centre 200 - 68 = 132 from the right edge.
 */
const TOP = HEADER_HEIGHT_WITH_PADDING + 6
/** Puts the pointer under the third action from the right. */
const RIGHT =
  spacing.screenPadding + 2 * ACTION_ITEM_FULL_WIDTH + ACTION_BUTTON_DIAMETER / 2 - WINDOW_WIDTH / 2

const entering = detailSectionTransition(FadeIn)?.delay(150).duration(700)

type GoToTicketsTooltipProps = {
  /** Whether the actions have folded away, and the hint with them. */
  showTip: SharedValue<boolean>
  scrollRef: RefObject<FlatList | null>
}

/** Points to the action that opens the user's tickets, until they have used it once. */
export const GoToTicketsTooltip = observer(({ showTip, scrollRef }: GoToTicketsTooltipProps) => {
  const { accountHasTickets } = useScreenActivity()
  const { key } = useRoute()

  // A ref, so that later focuses leave the reader's scroll position alone and setting it renders
  // nothing.
  const hasScrolled = useRef(false)
  useFocusEffect(
    useCallback(() => {
      if (!accountHasTickets || hasScrolled.current) return
      hasScrolled.current = true
      scrollRef.current?.scrollToOffset({ offset: 0, animated: false })
    }, [accountHasTickets, scrollRef]),
  )

  // True hides the tip, despite the name: it fades out over 300 ms and comes back in 150 ms.
  const opacity = useDerivedValue<number>(
    () => (showTip.value ? withTiming(0, { duration: 300 }) : withTiming(1, { duration: 150 })),
    [showTip],
  )
  // At zero opacity the tip also leaves the layout, so an unseen tip can't take touches.
  const fade = useAnimatedStyle(() => ({
    opacity: opacity.value,
    display: opacity.value === 0 ? "none" : "flex",
  }))

  // Must stay below the hooks, which have to run in the same order on every render.
  if (!accountHasTickets) return null
  return (
    <Modal hostName={getTicketTooltipHost(key)}>
      <AnimatedBox entering={entering} flex={1} pointerEvents="box-none">
        <AnimatedBox flex={1} pointerEvents="box-none" style={fade}>
          <TooltipContent
            tx="activity.tickets-link-tooltip"
            recordId="find_tickets_tooltip"
            width={WINDOW_WIDTH}
            position="absolute"
            top={TOP}
            right={RIGHT}
          />
        </AnimatedBox>
      </AnimatedBox>
    </Modal>
  )
})
GoToTicketsTooltip.displayName = "GoToTicketsTooltip"
