/*
 * Shows the saved jobs of jobStore as cards, with the company's name and logo beside the job's
 * title and cover. getSavedJobs goes to ProfileCollection, which calls it on mounting and for a
 * retry, and the store's list and status come back from there through this observer.
 */
import { observer } from "mobx-react-lite"
import { ActionIcon, CarouselCard } from "@/components/ComponentsIndex"
import type { CarouselCardProps } from "@/components/carousel/CarouselCard"
import { useRefresher } from "@/hooks/list/useRefresher"
import type { Job } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { usePush } from "@/utils/navigation/usePush"
import { ProfileCollection } from "./ProfileCollection"

/**
 * An observer of its own, so that a change of saved redraws this card without a new item from the
 * row.
 */
const SavedJobCard = observer(({ job, ...rest }: CarouselCardProps & { job: Job }) => {
  const push = usePush()
  return (
    <CarouselCard
      title={job.title}
      subtitle={job.companyName}
      avatar={job.companyLogo.get("sm")}
      image={job.coverImage.get("md")}
      icon={{ name: ActionIcon.Save, toggled: job.saved, onPress: () => void job.toggleSaved() }}
      onPress={() => push("jobScreen", { jobKey: job.key })}
      {...rest}
    />
  )
})

export const SavedJobs = observer(() => {
  // jobCount serves useRefresher alone, which gets it together with the status beside the list of
  // saved jobs.
  const { savedJobs, jobCount, getSavedJobs, getSavedJobsStatus } = useStores().jobStore

  return (
    <ProfileCollection
      titleTx="profile-screen.saved-jobs.section-title"
      placeholderTx="profile-screen.saved-jobs.placeholder"
      data={useRefresher(savedJobs, [jobCount, getSavedJobsStatus])}
      status={getSavedJobsStatus}
      load={getSavedJobs}
      drawCard={(job, layout) => <SavedJobCard job={job} {...layout} />}
    />
  )
})
