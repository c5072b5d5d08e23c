/*
 * Lays out a full job inside the sheet as layers, drawn in the order in which they stand here. The
 * cover image and the band that darkens it lie at the back, the scroll view slides over them, and
 * the header and the buttons come last, on top. Both progress values come from the sheet: one
 * follows its position, the other the scrolling, and together they drive the cover, the content
 * and the header.
 */
import { StyleSheet } from "react-native"
import { observer } from "mobx-react-lite"
import { AnimatedBox, Badge, Box, Image } from "@/components/ComponentsIndex"
import { getEmploymentTypeSpecs } from "@/components/company/getEmploymentTypeSpecs"
import type { OfficeLocation } from "@/models/company/OfficeLocationModel"
import type { FullJob } from "@/models/job/JobModel"
import { COVER_IMG_HEIGHT_SM, spacing } from "@/theme/ThemeIndex"
import { SheetScrollView } from "../../map-sheet/SheetScrollView"
import type { SheetProgress } from "../../map-sheet/useSheetProgress"
import { JobDetail } from "../detail/JobDetail"
import { JobButtonStack } from "../JobButtonStack"
import { JobDetailScreenProvider } from "../ScreenJobContext"
import { Header } from "./Header"
import { useJobModalStyles } from "./useJobModalStyles"

/**
 * Needed to place the badge by its upper edge. It has to match the height that the badge really
 * has, or the gap below it changes.
 */
const BADGE_HEIGHT = 28

/**
 * Takes a `FullJob`, so the caller has to narrow the job with `isFullJob` first.
 */
type JobModalContentProps = { job: FullJob; selectedLocation: OfficeLocation; progress: SheetProgress }

export const JobModalContent = observer(({ job, selectedLocation, progress }: JobModalContentProps) => {
  // `headerProgress` is what the styles and the header below take as their pan progress.
  const { headerProgress, scrollProgress } = progress
  const { cover, shadow, content } = useJobModalStyles(headerProgress, scrollProgress)
  const { labelTx, labelColor, backgroundColor } = getEmploymentTypeSpecs(job.employmentType)
  // The scroll view is keyed by the job, so another job gets a new one instead of the scroll
  // position of the last.
  return (
    <>
      <AnimatedBox style={[styles.cover, cover]}>
        <Image source={job.coverImage.get("xl")} style={StyleSheet.absoluteFill} />
      </AnimatedBox>
      <AnimatedBox
        pointerEvents="none"
        backgroundColor="shadow"
        style={[styles.cover, styles.band, shadow]}
      />
      <SheetScrollView key={job.key} progress={progress} style={content}>
        <Box backgroundColor="background" style={styles.content}>
          <Badge
            variant="secondary"
            labelTx={labelTx}
            labelColorOverride={labelColor}
            backgroundColorOverride={backgroundColor}
            style={styles.badge}
          />
          <JobDetailScreenProvider value={job}>
            <JobDetail job={job} selectedLocation={selectedLocation} />
          </JobDetailScreenProvider>
        </Box>
      </SheetScrollView>
      <Header job={job} panProgress={headerProgress} scrollProgress={scrollProgress} />
      <JobButtonStack job={job} />
    </>
  )
})

/**
 * The cover and the band are absolute and take no room, so the content leaves one cover height
 * free above itself. The badge has a negative `top`: it hangs over the cover, with its lower edge
 * `containerPaddingMd` above the content.
 */
const styles = StyleSheet.create({
  cover: { position: "absolute", top: 0, left: 0, right: 0 },
  band: { height: COVER_IMG_HEIGHT_SM },
  content: { marginTop: COVER_IMG_HEIGHT_SM, paddingBottom: COVER_IMG_HEIGHT_SM },
  badge: {
    position: "absolute",
    top: -spacing.containerPaddingMd - BADGE_HEIGHT,
    left: spacing.screenPadding,
  },
})
