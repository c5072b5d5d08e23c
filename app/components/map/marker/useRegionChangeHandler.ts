/*
 * Decides from the zoom whether labels show, and passes on the tokens in view. Map movements and
 * cluster updates both store the current tokens in a ref, from which the effects report when the
 * map becomes visible or its screen gets focus again. Refs hold what the callbacks read, so these
 * stay the same between renders.
 */
import { useCallback, useEffect, useRef, useState } from "react"
import type { Details, Region } from "@/platform/map/contract"
import { DEFAULT_LAT_LNG_DELTA, DEFAULT_ZOOM_LEVEL } from "@/theme/mapDefaults"
import { useFocusEvent } from "@/utils/records/useFocusEvent"
import { useSyncedRef } from "@/utils/useSyncedRef"
import type { ViewableResult, ViewToken } from "../clustering/MapFeature"
import { getZoomLevel } from "./getZoomLevel"

const areLabelsLegible = (region: Pick<Region, "longitudeDelta">) =>
  getZoomLevel(region) >= DEFAULT_ZOOM_LEVEL

/** Shows the markers' labels from a fixed zoom on, and reports the markers that the user gets to see. */
export const useRegionChangeHandler = (
  report: (tokens: ViewToken[]) => void,
  initialRegion: Region | null | undefined,
  isVisible: boolean,
) => {
  const [showLabels, setShowLabels] = useState(() =>
    areLabelsLegible({ longitudeDelta: DEFAULT_LAT_LNG_DELTA }),
  )
  // The same value as the state, but readable at once in callbacks that were made in an earlier
  // render.
  const wereLabelsShown = useRef(showLabels)
  // A region given on the first render counts as handled, so the effect below skips it.
  const isInitialRegionHandled = useRef(Boolean(initialRegion))
  const viewable = useRef<ViewToken[]>([])
  const hasClusters = useRef(false)
  // Set when the map becomes visible before any clusters have come; the next cluster update then
  // makes the report.
  const isReportWaiting = useRef(false)
  const latest = useSyncedRef({ report, isVisible }, [report, isVisible])

  const decide = (region: Region) => {
    const areShown = areLabelsLegible(region)
    setShowLabels(areShown)
    wereLabelsShown.current = areShown
    return areShown
  }

  useEffect(() => {
    if (!initialRegion || isInitialRegionHandled.current) return
    isInitialRegionHandled.current = true
    decide(initialRegion)
  }, [initialRegion])

  const regionChangeHandler = useCallback(
    (region: Region, details: Details & ViewableResult) => {
      // Must be read before `decide` overwrites it.
      const wereShown = wereLabelsShown.current
      const areShown = decide(region)
      // Without legible labels nothing counts as seen, so a later return to the screen finds an
      // empty list.
      viewable.current = areShown ? details.viewableItems : []
      if (!areShown) return
      latest.current.report(
        wereShown ? details.changed.filter((token) => token.isViewable) : details.viewableItems,
      )
    },
    [latest],
  )

  const clusterUpdateHandler = useCallback(
    ({ viewableItems }: ViewableResult) => {
      viewable.current = viewableItems
      hasClusters.current = true
      if (!latest.current.isVisible || !isReportWaiting.current) return
      isReportWaiting.current = false
      latest.current.report(viewableItems)
    },
    [latest],
  )

  useEffect(() => {
    if (!isVisible) return
    if (hasClusters.current) latest.current.report(viewable.current)
    else isReportWaiting.current = true
  }, [isVisible, latest])

  useFocusEvent(() => report(viewable.current), [isVisible])

  return { regionChangeHandler, clusterUpdateHandler, showLabels }
}
