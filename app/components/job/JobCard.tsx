/*
 * Draws a job as a list card with its logo, texts, badges and actions. What it shows is read from
 * the job model inside observers, so a change to an observable value there, such as saved, redraws
 * the card without new props. The buttons and the press call back into the same model: saving
 * toggles it, and a press records a click after the owner's handler has run. Whether the job is
 * new is for the owner to say.
 */
import { observer } from "mobx-react-lite"
import { Avatar } from "@/components/avatar/Avatar"
import { Badge } from "@/components/badge/Badge"
import { Box } from "@/components/box/Box"
import { ActionIcon } from "@/components/button/ActionIcon"
import { IconButton } from "@/components/button/IconButton"
import { EmploymentTypeBadge } from "@/components/company/EmploymentTypeBadge"
import { ListCard } from "@/components/list-card/ListCard"
import type { CardPressableProps } from "@/components/pressable/CardPressable"
import { Text } from "@/components/text/Text"
import { translate } from "@/i18n/I18nIndex"
import type { Job } from "@/models/job/JobModel"
import { capitalizeFirstLetter } from "@/utils/capitalizeFirstLetter"
import { JobCardActionMenuButton } from "./JobCardActionMenuButton"
import { JOB_CARD_HEIGHT, JOB_CARD_WITHOUT_LOCATIONS_HEIGHT } from "./jobCardLayout"

const LOGO_SIZE = 48
const DOT_SIZE = 8

const Locations = observer(({ job }: { job: Job }) => {
  // A missing list is treated like an empty one, and both leave first undefined.
  const [first, ...others] = job.locationList ?? []
  // Without a location there is no line at all, and JobCard chooses its lower minimum height by
  // job.hasLocations, so the two should agree.
  if (!first) return null

  // Counts the locations beyond the first: three in the list give a locationCount of 2. With a
  // single one this is false, and the address stands alone.
  const more =
    others.length > 0 && translate("career.job-details.more-locations-hint", { locationCount: others.length })
  // Shortened in the middle, because the hint about further locations stands at the end and would
  // be the first thing cut off there.
  return (
    <Text
      variant="bodySm"
      color="textSecondary"
      text={more ? `${first.address} ${more}` : first.address}
      numberOfLines={1}
      ellipsizeMode="middle"
    />
  )
})

/**
 * A radius of half the size, 4 for 8, makes the square a circle.
 */
const NewDot = () => (
  <Box
    width={DOT_SIZE}
    height={DOT_SIZE}
    backgroundColor="notificationBadgeBackground"
    style={{ borderRadius: DOT_SIZE / 2 }}
  />
)

/**
 * The card builds its own aria-label and content, so a caller can't pass them. Other props are
 * spread after the card's own and win over them.
 */
export type JobCardProps = Omit<CardPressableProps, "aria-label" | "children"> & {
  job: Job
  /**
   * Adds the dot among the actions and changes the background.
   */
  isNew?: boolean
  removeSeparator?: boolean
  /**
   * Hides only the visible line. The name stays in the aria-label, so screen readers still get it.
   */
  hideCompanyName?: boolean
}

/** A job in a vertical list. Its owner says what a press does. */
export const JobCard = observer(
  ({
    job,
    isNew = false,
    removeSeparator = false,
    hideCompanyName = false,
    onPress,
    ...rest
  }: JobCardProps) => {
    const { title, companyName } = job

    return (
      <ListCard
        aria-label={`${title}, ${companyName}`}
        minHeight={job.hasLocations ? JOB_CARD_HEIGHT : JOB_CARD_WITHOUT_LOCATIONS_HEIGHT}
        backgroundColor={isNew ? "jobCardIsNewBackground" : "background"}
        hasSeparator={!removeSeparator}
        actions={
          <>
            <JobCardActionMenuButton job={job} />
            {isNew && <NewDot />}
            <IconButton
              name={ActionIcon.Save}
              toggled={job.saved}
              style={{ marginBottom: 3 }}
              onPress={() => void job.toggleSaved()}
            />
          </>
        }
        onPress={(event) => {
          // Taken out of the other props, because an onPress spread after this handler would
          // replace it and no click would be recorded.
          onPress?.(event)
          // Recorded even when the owner passes no handler, but not if that handler throws. The
          // card doesn't wait for the result.
          void job.recordInteraction("click")
        }}
        {...rest}
      >
        <Box flexGrow={1} flexDirection="row" alignItems="center" gap="relatedContentMargin">
          <Avatar size={LOGO_SIZE} source={job.companyLogo.get("md")} recyclingKey={job.companyKey} />
          <Box flex={1}>
            {!hideCompanyName && (
              <Text variant="bodySm" color="textSecondary" text={companyName} numberOfLines={1} />
            )}
            <Text variant="bodySmBold" text={title} numberOfLines={2} />
            <Locations job={job} />
          </Box>
        </Box>
        <Box flexDirection="row" alignItems="center" gap="relatedContentMargin">
          <EmploymentTypeBadge employmentType={job.employmentType} flexShrink={1} />
          {job.showWorkModelBadge && <Badge variant="secondary" label={job.workModelLabel} flexShrink={1} />}
          <Text
            variant="bodyXs"
            color="textSecondary"
            text={capitalizeFirstLetter(job.timeSincePublished)}
            textAlign="right"
            flexGrow={1}
          />
        </Box>
      </ListCard>
    )
  },
)
