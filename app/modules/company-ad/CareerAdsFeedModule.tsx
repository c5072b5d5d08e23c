/*
 * Shows company ads in a carousel, either those of the caller or those of the ad store. Only in
 * the second case is the loader mounted beside the carousel; it fills the store, and the observing
 * carousel follows. Both sit inside one record context.
 */
import { StyleSheet } from "react-native"
import { observer } from "mobx-react-lite"
import { Carousel, CompanyAdCard, useRondella } from "@/components/ComponentsIndex"
import { useCompanyAdCardDimensions } from "@/components/company-ad/useCompanyAdCardDimensions"
import { useCompanyAdListRecorder } from "@/hooks/HooksIndex"
import type { CompanyAd } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { spacing } from "@/theme/ThemeIndex"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { VIEWABILITY_CONFIG } from "@/utils/records/viewabilityConfig"
import { LoadCompanyAds } from "./LoadCompanyAds"

/**
 * The height in companyAdCarouselLayout is worked out with the same 0.7, so the two have to change
 * together.
 */
const CARD_SHARE = 0.7

type Props = {
  /** Without them, the module loads the ads of the carousel. */
  companyAds?: readonly CompanyAd[]
  /** By which the list around the module tells whether it is on screen. */
  context?: string
}

/**
 * Kept apart from the module so that its hooks run below the record context provider; a component
 * can't read a context that it provides itself.
 */
const AdCarousel = observer(({ companyAds, context }: Props) => {
  const { companyAdCarouselList } = useStores().companyAdStore
  const { cardHeight } = useCompanyAdCardDimensions(CARD_SHARE)
  const { listRef, ...movement } = useRondella<CompanyAd>()

  // The height is that of a card plus the padding above and below it. The gap is a left margin
  // from the second card on, so the first keeps to the screen padding.
  return (
    <Carousel
      ref={listRef}
      data={companyAds ?? companyAdCarouselList}
      renderItem={({ item, index }) => (
        <CompanyAdCard
          companyAd={item}
          share={CARD_SHARE}
          marginLeft={index > 0 ? "contentMarginSm" : undefined}
        />
      )}
      viewabilityConfig={VIEWABILITY_CONFIG}
      onViewableItemsChanged={useCompanyAdListRecorder(context)}
      {...movement}
      style={[styles.carousel, { height: cardHeight + 2 * spacing.containerPaddingMd }]}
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
    flexGrow: 0,
    paddingVertical: spacing.containerPaddingMd,
  },
  content: { paddingHorizontal: spacing.screenPadding },
})
