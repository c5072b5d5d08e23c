/*
 * Shows the student's tickets from ticketStore in groups, one for each activity. ProfileCollection
 * starts the load, and the store's groups and status flow back to it through this observer. A card
 * takes its texts and picture from the first ticket of its group, and a press opens the ticket
 * screen by the activity's key, not by that of a ticket.
 */
import { observer } from "mobx-react-lite"
import { CarouselCard } from "@/components/ComponentsIndex"
import type { CarouselCardProps } from "@/components/carousel/CarouselCard"
import type { Ticket } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { usePush } from "@/utils/navigation/usePush"
import { ProfileCollection } from "./ProfileCollection"

/**
 * rest carries the layout from ProfileCollection and is spread last, so a prop passed in wins over
 * one set here.
 */
const PurchasedTicketCard = observer(({ ticket, ...rest }: CarouselCardProps & { ticket: Ticket }) => {
  const push = usePush()
  const { activityKey, activityTitle, activityCoverImage, formattedStartDate } = ticket
  return (
    <CarouselCard
      title={activityTitle}
      subtitle={formattedStartDate}
      image={activityCoverImage.get("md")}
      icon={{ name: "ticket", iconColorOverride: "accentSecondary" }}
      onPress={() => push("ticketStack", { screen: "ticketScreen", params: { activityKey } })}
      {...rest}
    />
  )
})

/** A card an activity, however many tickets the student has for it. */
export const PurchasedTickets = observer(() => {
  // getTicketsCurrent is later called without the store in front of it, so it must not rely on
  // this.
  const { currentTicketsByActivity, getTicketsCurrent, getTicketsCurrentStatus } = useStores().ticketStore

  return (
    <ProfileCollection
      titleTx="profile-screen.purchased-tickets.section-title"
      descriptionTx="profile-screen.purchased-tickets.section-description"
      placeholderTx="profile-screen.purchased-tickets.placeholder"
      data={currentTicketsByActivity}
      status={getTicketsCurrentStatus}
      load={getTicketsCurrent}
      drawCard={({ data: [ticket] }, layout) => <PurchasedTicketCard ticket={ticket!} {...layout} />}
    />
  )
})
