/*
 * Shows a job as a card with logo, company, title and type of employment, and opens the job's
 * screen when pressed. The card's own label gives title and company to screen readers, so the
 * parts inside are hidden from them and let touches through to the card.
 */
import { observer } from "mobx-react-lite"
import { Avatar, Box, EmploymentTypeBadge, Text } from "@/components/ComponentsIndex"
import type { CardPressableProps } from "@/components/pressable/CardPressable"
import type { Job } from "@/models/job/JobModel"
import { FeedModuleCard } from "@/modules/feed-module/FeedModuleCard"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { CAROUSEL_CARD_HEIGHT, CAROUSEL_CARD_WIDTH } from "./jobFeedModuleLayout"

const LOGO_SIZE = 48

/**
 * The card sets its label and content itself, so callers can't pass them. Other props are spread
 * last and may replace the ones set here, such as the width.
 */
type JobAdCardProps = Omit<CardPressableProps, "aria-label" | "children"> & { job: Job }

/** A job in a carousel. */
export const JobAdCard = observer(({ job, onPress, ...rest }: JobAdCardProps) => {
  const push = usePush()
  const context = useRecordContext()
  const { key, title, companyKey, companyName, companyLogo, employmentType } = job

  return (
    <FeedModuleCard
      aria-label={`${title}, ${companyName}`}
      width={CAROUSEL_CARD_WIDTH}
      minHeight={CAROUSEL_CARD_HEIGHT}
      alignItems="center"
      justifyContent="space-between"
      gap="relatedContentMargin"
      paddingVertical="containerPaddingLg"
      paddingHorizontal="containerPaddingMd"
      onPress={(event) => {
        // Not awaited, so the screen opens without waiting for the record.
        void job.record({ element: "crd", action: "opn", target: "job", context })
        push("jobScreen", { jobKey: key })
        // Taken out of `rest`, which is spread after this handler and would otherwise replace it.
        // The caller's function thus adds to the navigation.
        onPress?.(event)
      }}
      {...rest}
    >
      <Box alignItems="center" aria-hidden pointerEvents="none">
        <Avatar
          size={LOGO_SIZE}
          source={companyLogo.get("md")}
          recyclingKey={companyKey}
          marginBottom="relatedContentMargin"
        />
        <Text variant="bodySm" text={companyName} numberOfLines={2} textAlign="center" />
        <Text
          variant="bodySmBold"
          text={title}
          numberOfLines={2}
          adjustsFontSizeToFit
          minimumFontScale={0.9}
          textAlign="center"
        />
      </Box>
      <Box aria-hidden pointerEvents="none">
        <EmploymentTypeBadge employmentType={employmentType} />
      </Box>
    </FeedModuleCard>
  )
})
