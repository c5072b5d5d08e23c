/*
 * Draws a company's profile in a sheet whose parts all follow one progress object. The sheet and
 * its scroll view are handed that object, and the cover, the content and the header take their
 * animated styles from its two values. The parts are stacked in the order they are written: the
 * cover lies at the back, the content scrolls over it and the header stays on top.
 */
import { forwardRef } from "react"
import { StyleSheet } from "react-native"
import { observer } from "mobx-react-lite"
import { AnimatedBox, Box, ConnectDialogProvider, Image } from "@/components/ComponentsIndex"
import { useCompany } from "@/hooks/data/DataHooksIndex"
import type { CompanyWithProfile } from "@/models/company/CompanyModel"
import { COVER_IMG_HEIGHT } from "@/theme/ThemeIndex"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { MapSheet, type MapSheetMethods, type MapSheetProps } from "../../map-sheet/MapSheet"
import { SheetScrollView } from "../../map-sheet/SheetScrollView"
import { useSheetProgress } from "../../map-sheet/useSheetProgress"
import { CompanyProfileDetail } from "../detail/CompanyProfileDetail"
import { CompanyDetailScreenProvider } from "../ScreenCompanyContext"
import { CompanyViewRecords } from "./CompanyViewRecords"
import { Header } from "./Header"
import { styles, useCompanyProfileModalStyles } from "./useCompanyProfileModalStyles"
import { useSnapPoints } from "./useSnapPoints"

/**
 * Made once outside the component, so the provider is handed the same array at each render.
 */
const CONTEXT = ["comp", "detl", "modl"]

type CompanyProfileModalProps = Pick<MapSheetProps, "willDismiss" | "onWillDismiss" | "onDismiss"> & {
  company: CompanyWithProfile
}

/**
 * The company's key is also the React key of the view records and the scroll view, so both start
 * afresh when another company is chosen. The sheet has no such key and can stay mounted through
 * the change.
 */
const CompanyProfileModalBase = forwardRef<MapSheetMethods, CompanyProfileModalProps>(
  ({ company, ...rest }, ref) => {
    const { key, profile } = company
    const snapPoints = useSnapPoints()
    const progress = useSheetProgress()
    const { headerProgress, scrollProgress } = progress
    const { headerImage, shadowOverlay, scrollView } = useCompanyProfileModalStyles(
      headerProgress,
      scrollProgress,
    )
    // Called for its effect alone. What the sheet shows is read from the observable company, so
    // the observer draws it again as fields arrive.
    useCompany(key, profile.key, { useLoadingState: true })

    return (
      <>
        <CompanyViewRecords key={key} company={company} />
        <RecordContextProvider context={CONTEXT}>
          <MapSheet ref={ref} label={company.name} snapPoints={snapPoints} progress={progress} {...rest}>
            <AnimatedBox style={[layers.cover, headerImage]}>
              <Image source={profile.coverImage.get("xl")} style={StyleSheet.absoluteFill} />
              <AnimatedBox backgroundColor="shadow" style={[StyleSheet.absoluteFill, shadowOverlay]} />
            </AnimatedBox>
            <SheetScrollView key={key} progress={progress} style={scrollView}>
              <Box backgroundColor="background" style={styles.contentContainer}>
                <CompanyDetailScreenProvider value={company}>
                  <ConnectDialogProvider company={company}>
                    <CompanyProfileDetail company={company} />
                  </ConnectDialogProvider>
                </CompanyDetailScreenProvider>
              </Box>
            </SheetScrollView>
            <Header company={company} panProgress={headerProgress} scrollProgress={scrollProgress} />
          </MapSheet>
        </RecordContextProvider>
      </>
    )
  },
)
CompanyProfileModalBase.displayName = "CompanyProfileModal"

/** A company's profile over the map. */
export const CompanyProfileModal = observer(CompanyProfileModalBase)

/**
 * Out of the layout, so that the scroll view can lie over it. Its height equals the content's top
 * margin, which is the gap the cover is seen through.
 */
const layers = StyleSheet.create({
  cover: { position: "absolute", top: 0, left: 0, right: 0, height: COVER_IMG_HEIGHT },
})
