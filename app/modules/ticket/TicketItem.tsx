/*
 * Builds one ticket as a vertical scroll view with its sections stacked inside: the ad, the main
 * part, the memberships and the answers. It provides the ticket and its number to these sections
 * through a context, while sizes and the shared scroll position come from the screen's context.
 * The scroll position drives the scale on the UI thread, without rendering the ticket again.
 * Whether layout changes are animated is settled once, from the status at the first render, so a
 * ticket that is used up while on screen still animates.
 */
import { useState } from "react"
import { StyleSheet } from "react-native"
import Animated, { interpolate, LinearTransition, useAnimatedStyle } from "react-native-reanimated"
import { observer } from "mobx-react-lite"
import { AnimatedBox } from "@/components/ComponentsIndex"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { isTicketWithMemberships, isTicketWithRequestedInfoAnswers, type Ticket } from "@/models/ModelsIndex"
import { snapStyles } from "@/platform/snapping/snapStyles"
import { MainTicketSection } from "./MainTicketSection"
import { TicketAdSection } from "./TicketAdSection"
import { TicketItemProvider } from "./TicketItemContext"
import { TICKET_ITEM_HORIZONTAL_MARGIN, TICKET_ITEM_SCALE_INTERPOLATION_OUTPUT } from "./ticketLayout"
import { TicketMemberships } from "./TicketMemberships"
import { TicketRequestedInfoAnswers } from "./TicketRequestedInfoAnswers"
import { useTicketScreenContext } from "./TicketScreenContext"
import { ticketTransitionDuration } from "./ticketTransitionDuration"

/**
 * Built once when the module loads and shared by all tickets.
 */
const transition = ticketTransitionDuration(detailSectionTransition(LinearTransition)!)

/** One ticket of the row. It grows on its way to the middle. */
export const TicketItem = observer(({ ticket, index }: { ticket: Ticket; index: number }) => {
  const { scrollX, itemDimensions } = useTicketScreenContext()
  const { width, scrollInterval, containerHeight, contentTopPadding, contentBottomPadding } = itemDimensions
  // Only a ticket that can still be used may change before the student's eyes.
  const [layout] = useState(() => (ticket.status === "consumable" ? transition : undefined))

  const growth = useAnimatedStyle(() => {
    // The scroll positions at which the previous ticket, this one and the next rest in the middle.
    // With index 2 and an interval of 300 they are 300, 600 and 900.
    const places = [index - 1, index, index + 1].map((place) => place * scrollInterval)
    // In that example the scale reaches the middle output value at 600 and is halfway between the
    // first two at 450. "clamp" keeps it at the outer values further away. The output needs as
    // many entries as there are places.
    const scale = interpolate(scrollX.value, places, TICKET_ITEM_SCALE_INTERPOLATION_OUTPUT, "clamp")
    return { transform: [{ scale }] }
  }, [index, scrollInterval, scrollX])

  // These two decide which section comes last, as only that one draws its lower edge. With
  // memberships but no answers, the main part leaves its edge out and the memberships draw theirs.
  const hasMemberships = isTicketWithMemberships(ticket)
  const hasAnswers = isTicketWithRequestedInfoAnswers(ticket)
  return (
    <TicketItemProvider value={{ ticket, ticketNumber: index + 1 }}>
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        style={[
          styles.item,
          index > 0 && styles.next,
          snapStyles.item,
          { width, height: containerHeight },
          growth,
        ]}
        contentContainerStyle={{ paddingTop: contentTopPadding, paddingBottom: contentBottomPadding }}
      >
        <AnimatedBox layout={layout} backgroundColor="background">
          <TicketAdSection />
          <MainTicketSection perforateBottom={!hasMemberships && !hasAnswers} />
          <AnimatedBox layout={layout}>
            {hasMemberships && (
              <TicketMemberships memberships={ticket.memberships} perforateBottom={!hasAnswers} />
            )}
            {hasAnswers && (
              <TicketRequestedInfoAnswers
                requestedInfoAnswers={ticket.requestedInfoAnswers}
                perforateBottom
              />
            )}
          </AnimatedBox>
        </AnimatedBox>
      </Animated.ScrollView>
    </TicketItemProvider>
  )
})

/**
 * flexGrow 0 overrides the scroll view's own growing. The margin is left out for the first ticket
 * and otherwise makes the step from one ticket to the next equal to scrollInterval.
 */
const styles = StyleSheet.create({
  item: { flexGrow: 0 },
  next: { marginLeft: TICKET_ITEM_HORIZONTAL_MARGIN },
})
