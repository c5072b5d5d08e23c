/*
 * Lays out a job from the top down: title and company, description and contact, places,
 * qualifications. The job may still lack its details; `isFullJob` then picks `MissingDetails` in
 * place of the section that needs them, while title, company and places come from the job itself
 * and don't wait. The company isn't passed the job but reads it from the screen's context, so this
 * has to be rendered inside `JobDetailScreenProvider`.
 */
import type { ComponentProps, PropsWithChildren, Ref } from "react"
import type { View } from "react-native"
import { LinearTransition } from "react-native-reanimated"
import { observer } from "mobx-react-lite"
import { AnimatedBox, Body, Box, DetailGroup, Text } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { useLateEntrance } from "@/components/transitions/useLateEntrance"
import type { OfficeLocation } from "@/models/company/OfficeLocationModel"
import { type FullJob, isFullJob, type Job } from "@/models/job/JobModel"
import { DetailsSection } from "@/modules/details/DetailsSection"
import { DetailTitle } from "@/modules/details/DetailTitle"
import { MissingDetails } from "@/modules/details/MissingDetails"
import { CompanyGroup } from "./CompanyGroup"
import { JobLocation } from "./JobLocation"
import { orderLocations } from "./orderLocations"

/**
 * A key of `spacing`. The map's sheet adds the same padding when it works out at which scroll
 * offset the title has left, so the header there follows a change made here.
 */
export const JOB_DETAIL_VERTICAL_PADDING = "containerPaddingXl"

/**
 * Made once at module level, so the sections share it and renders don't build it anew.
 */
const layoutTransition = detailSectionTransition(LinearTransition)

type SectionProps = PropsWithChildren<Pick<ComponentProps<typeof AnimatedBox>, "entering">>

/**
 * Details that come late push the sections below them down. The layout transition is there to move
 * those to their new place instead of letting them jump.
 */
const Section = ({ entering, children }: SectionProps) => (
  <AnimatedBox entering={entering} layout={layoutTransition}>
    {children}
  </AnimatedBox>
)

/**
 * Takes a `FullJob`, so the details can be read without a check. The caller has to narrow the job
 * with `isFullJob` first.
 */
const Details = observer(({ job }: { job: FullJob }) => {
  const { description, contactDetails, formattedLastApplicationDate } = job.details
  return (
    <Box gap="contentMarginLg">
      <Body text={description} numberOfLines={5} />
      <DetailsSection
        contactDetails={contactDetails}
        trailingItems={[
          {
            icon: "calendar-days",
            titleTx: "career.job-details.section-title.last-application-date",
            subtitle: formattedLastApplicationDate,
          },
        ]}
        recordData={job.recordData}
        onMailtoRedirect={() => void job.recordInteraction("visit_mailto")}
        useLayoutTransition={false}
      />
    </Box>
  )
})
Details.displayName = "JobDetails"

/**
 * The texts may repeat and have no key of their own, so their position serves as one. That
 * suffices as the rows keep no state.
 */
const Qualifications = ({ qualifications }: { qualifications: readonly string[] }) => (
  <Box gap="relatedContentMarginLg">
    <Text role="heading" variant="bodyMdBold" tx="career.job-details.section-title.job-qualifications" />
    {qualifications.length > 0 && (
      <Box>
        {qualifications.map((qualification, index) => (
          <Text key={index} variant="bodyMd" text={`•  ${qualification}`} />
        ))}
      </Box>
    )}
  </Box>
)

export type JobDetailProps = Omit<BoxProps, "children"> & {
  /**
   * Has to be the job that `useScreenJob` gives, or the company shown would belong to another one.
   */
  job: Job
  /** Where the student has found the job on the map. */
  selectedLocation?: OfficeLocation | null
  /** The title and the company, for the header that shows them once these have scrolled away. */
  titleRef?: Ref<View>
  /**
   * Ends up on the company's name, by way of `nameRef`.
   */
  subtitleRef?: Ref<View>
  /** Loads the details again. There once they have failed to come. */
  retry?: () => void
}

/** What a student needs to know before applying. A job from a list shows at once, and the rest once it has come. */
export const JobDetail = observer(
  ({ job, selectedLocation, titleRef, subtitleRef, retry, ...rest }: JobDetailProps) => {
    // Goes to both sections that wait for the details. The places get no entrance, since they
    // don't depend on them.
    const entering = useLateEntrance(isFullJob(job))
    // A job whose list is null yields no places, even with one selected, and the section is then
    // left out.
    const locations = orderLocations(job.locationList, selectedLocation)
    // Undefined until the details are there, which leaves the section out just as a null does.
    const qualifications = job.details?.qualifications

    return (
      <Box
        paddingVertical={JOB_DETAIL_VERTICAL_PADDING}
        paddingHorizontal="screenPadding"
        gap="contentMarginLg"
        {...rest}
      >
        <Box gap="relatedContentMarginLg">
          <DetailTitle title={job.title} titleRef={titleRef} age={job.timeSincePublished} />
          <CompanyGroup nameRef={subtitleRef} />
          {isFullJob(job) ? (
            <Section entering={entering}>
              <Details job={job} />
            </Section>
          ) : (
            <MissingDetails retry={retry} />
          )}
        </Box>
        {locations.length > 0 && (
          <Section>
            <DetailGroup
              titleTx="career.job-details.section-title.locations"
              paddingTop="containerPaddingMd"
              gap="relatedContentMarginLg"
              recordContext={["job", "lctns", "sctn"]}
            >
              {locations.map((location) => (
                <JobLocation key={location.key} job={job} location={location} />
              ))}
            </DetailGroup>
          </Section>
        )}
        {qualifications && (
          <Section entering={entering}>
            <Qualifications qualifications={qualifications} />
          </Section>
        )}
      </Box>
    )
  },
)
