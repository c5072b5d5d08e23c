import { StyleSheet } from "react-native"
import { observer } from "mobx-react-lite"
import { Carousel, CompanyAdCard, useRondella } from "@/components/ComponentsIndex"
import { useCompanyAdListRecorder } from "@/hooks/HooksIndex"
import type { CompanyAd } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { spacing } from "@/theme/ThemeIndex"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { VIEWABILITY_CONFIG } from "@/utils/records/viewabilityConfig"
import { CAREER_ADS_FEED_MODULE_HEIGHT, companyAdCardDimensions } from "./companyAdCarouselLayout"
import { LoadCompanyAds } from "./LoadCompanyAds"

type Props = {
  /** Without them, the module loads the ads of the carousel. */
  companyAds?: readonly CompanyAd[]
  /** By which the list around the module tells whether it is on screen. */
  context?: string
}

const AdCarousel = observer(({ companyAds, context }: Props) => {
  const { companyAdCarouselList } = useStores().companyAdStore
  const { listRef, ...movement } = useRondella<CompanyAd>()

  return (
    <Carousel
      ref={listRef}
      data={companyAds ?? companyAdCarouselList}
      renderItem={({ item, index }) => (
        <CompanyAdCard
          companyAd={item}
          dimensions={companyAdCardDimensions}
          marginLeft={index > 0 ? "contentMarginSm" : undefined}
        />
      )}
      viewabilityConfig={VIEWABILITY_CONFIG}
      onViewableItemsChanged={useCompanyAdListRecorder(context)}
      {...movement}
      style={styles.carousel}
      contentContainerStyle={styles.content}
    />
  )
})

/** The row of company ads within a list. */
export const CareerAdsFeedModule = (props: Props) => (
  <RecordContextProvider context={["bst", "crsl"]}>
    <AdCarousel {...props} />
    {!props.companyAds && <LoadCompanyAds />}
  </RecordContextProvider>
)

const styles = StyleSheet.create({
  carousel: {
    height: CAREER_ADS_FEED_MODULE_HEIGHT,
    flexGrow: 0,
    paddingVertical: spacing.containerPaddingMd,
  },
  content: { paddingHorizontal: spacing.screenPadding },
})
