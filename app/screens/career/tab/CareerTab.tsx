/*
 * Lays the list over the map and cross-fades between them, with the filter bar and toggle on top.
 * The context picks the components, the statuses and the loader, so both tabs share one layout.
 * The map is mounted ahead of its first showing but asks for its data only once visible. The list
 * reports its scroll position and heights to the sliding bar, which answers with the style that
 * moves the bar away. Without subject areas the filter bar is left out, and the toggle stays put.
 */
import { useEffect } from "react"
import { StyleSheet } from "react-native"
import { observer } from "mobx-react-lite"
import { AnimatedBox, Box, LoadFailure, Separator } from "@/components/ComponentsIndex"
import { useTabBarContext } from "@/hooks/useTabBarContext"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { CareerFilterBar } from "@/modules/ModulesIndex"
import { hasMaps } from "@/platform/map/hasMaps"
import { EXTENSION_HEIGHT, spacing } from "@/theme/ThemeIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { useEvent } from "@/utils/useEvent"
import { hiddenIf } from "@/utils/hiddenIf"
import { buildContext } from "@/utils/records/buildContext"
import { careerTabs } from "./careerTabs"
import { ListMapToggle } from "./ListMapToggle"
import { useMapToggle } from "./useMapToggle"
import { usePrerenderMap } from "./usePrerenderMap"
import { useSlidingBar } from "@/hooks/sliding-bar/useSlidingBar"

type CareerTabProps = {
  context: "company" | "job"
  /** Closes what a press on the map has opened. */
  closeSheet?: () => void
}

/** The companies or jobs that suit the student, as a list and on a map. */
export const CareerTab = observer(({ context, closeSheet }: CareerTabProps) => {
  const { accountService, companyStore, jobStore } = useStores()
  // Without subject areas there is nothing to filter by yet.
  const isTeaser = !accountService.account?.hasSubjectAreas
  // The names are capitalised because JSX takes lowercase ones for built-in elements. Within this
  // component, Map therefore hides the global Map.
  const { route, Feed, Map } = careerTabs[context]

  const isMapDue = usePrerenderMap()
  // Called from each toggle and not on mount, so the first showing of the list is not logged here.
  const { mapVisible, mapIsAnimating, listStyle, mapStyle, toggleMap } = useMapToggle((isShown) => {
    void logger.analytics.logScreen({
      screen_name: buildContext(context, isShown ? "map" : "list"),
      screen_path: `/bottomTabs/careerStack/careerExplorer/${route}`,
    })
  })
  const { tabBarCompensation } = useTabBarContext()
  const { y, barStyle, setContentHeight, setScrollViewHeight, showBar } = useSlidingBar()

  const pressToggle = () => {
    toggleMap()
    closeSheet?.()
    // The list may have slid the bar away, and the map has no scrolling of that list to bring it
    // back, though the bar holds the button for returning.
    showBar()
  }

  const isCompany = context === "company"
  // Both statuses are read while rendering, so the observer renders again when one changes, and
  // the effect below sees the feed's.
  const feedStatus = isCompany ? companyStore.getCompanyFeedStatus : jobStore.getJobFeedStatus
  const mapStatus = isCompany ? companyStore.getMapCompaniesStatus : jobStore.getMapJobsStatus
  // Shared by the effect and by the retry button of the failure message, so both ask with the same
  // context.
  const loadMap = useEvent(() => {
    if (isCompany) void companyStore.getMapCompanies(buildContext("comp", "map"))
    else void jobStore.getMapJobs(buildContext("job", "map"))
  })
  // Asks for what the feed lacks, if anything: once it has been started over, it holds only its first page.
  useEffect(() => {
    // The feed's status is a dependency only to run this again: a filter changed while the map is
    // open restarts the feed, and the map must be filled anew. While the list is shown nothing is
    // asked, and opening the map makes up for it.
    if (mapVisible) loadMap()
  }, [mapVisible, feedStatus, loadMap])

  // The layer with the list covers the map. With "box-none" it takes no touches itself, so they
  // reach the map, while the toggle and filters on it still take theirs.
  const layerEvents = mapVisible ? "box-none" : "auto"
  return (
    <Box flex={1} backgroundColor="background" overflow="hidden">
      <AnimatedBox
        {...hiddenIf(!mapVisible)}
        style={[StyleSheet.absoluteFill, { top: isTeaser ? 0 : EXTENSION_HEIGHT }, mapStyle]}
      >
        {hasMaps && (isMapDue || mapVisible) && <Map isVisible={mapVisible} />}
        {mapVisible && (
          <Box
            backgroundColor="background"
            borderRadius="s"
            style={[styles.mapFailure, { bottom: tabBarCompensation + spacing.screenPadding }]}
          >
            <LoadFailure status={mapStatus} retry={loadMap} />
          </Box>
        )}
      </AnimatedBox>
      <Box flex={1} pointerEvents={layerEvents}>
        <AnimatedBox
          {...hiddenIf(mapVisible)}
          flex={1}
          backgroundColor="background"
          pointerEvents={mapVisible ? "none" : "auto"}
          needsOffscreenAlphaCompositing={mapIsAnimating}
          renderToHardwareTextureAndroid={mapIsAnimating}
          onLayout={({ nativeEvent }) => setScrollViewHeight(nativeEvent.layout.height)}
          style={listStyle}
        >
          <Feed isVisible={!mapVisible} y={y} onContentSizeChange={(_, height) => setContentHeight(height)} />
        </AnimatedBox>
        <AnimatedBox pointerEvents="box-none" style={[styles.bar, !isTeaser && barStyle]}>
          {!isTeaser && <CareerFilterBar context={context} />}
          {hasMaps && (
            <ListMapToggle mapVisible={mapVisible} onToggleMap={pressToggle} pointerEvents="box-none" />
          )}
        </AnimatedBox>
      </Box>
      {isTeaser && <Separator style={styles.separator} />}
    </Box>
  )
})

/**
 * The bar lies over the list instead of above it, so sliding it away changes no layout and the
 * list keeps its height.
 */
const styles = StyleSheet.create({
  bar: { position: "absolute", top: 0, left: 0, right: 0 },
  mapFailure: { position: "absolute", left: spacing.screenPadding, right: spacing.screenPadding },
  separator: { position: "absolute", top: 0, left: 0, right: 0 },
})
