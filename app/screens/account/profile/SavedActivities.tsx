/*
 * Shows the saved activities of activityStore as a row of cards. ProfileCollection starts the load
 * and reads its status, while the list first passes through useRefresher. A press on the card
 * opens the activity, and a press on its icon toggles whether it is saved.
 */
import { observer } from "mobx-react-lite"
import { ActionIcon, CarouselCard } from "@/components/ComponentsIndex"
import type { CarouselCardProps } from "@/components/carousel/CarouselCard"
import { useRefresher } from "@/hooks/list/useRefresher"
import type { Activity } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { usePush } from "@/utils/navigation/usePush"
import { ProfileCollection } from "./ProfileCollection"

const SavedActivityCard = observer(({ activity, ...rest }: CarouselCardProps & { activity: Activity }) => {
  const push = usePush()
  return (
    <CarouselCard
      title={activity.title}
      subtitle={activity.formattedStartDate}
      image={activity.coverImage.get("md")}
      icon={{
        name: ActionIcon.Save,
        toggled: activity.isSaved,
        // The promise is dropped, for the icon doesn't wait on it: it follows isSaved, which the
        // card observes.
        onPress: () => void activity.toggleSaveActivity(),
      }}
      onPress={() => push("activityDetail", { activityKey: activity.key })}
      {...rest}
    />
  )
})

export const SavedActivities = observer(() => {
  // activityCount isn't displayed. It goes to useRefresher with the status, and reading it in an
  // observer means that a change in the number of activities renders the row again.
  const { savedActivities, activityCount, getSavedActivities, getSavedActivitiesStatus } =
    useStores().activityStore

  return (
    <ProfileCollection
      titleTx="profile-screen.saved-activities.section-title"
      placeholderTx="profile-screen.saved-activities.placeholder"
      data={useRefresher(savedActivities, [activityCount, getSavedActivitiesStatus])}
      status={getSavedActivitiesStatus}
      load={getSavedActivities}
      drawCard={(activity, layout) => <SavedActivityCard activity={activity} {...layout} />}
    />
  )
})
