/*
 * Turns the list's reports of rows in view into impressions. Single cards are handed on with every
 * report, while carousels and the survey are followed by type and hear only of a change. Job and
 * offer impressions are also tied to the focus event, and both modules are marked as out of view
 * when the list goes.
 */
import { useCallback, useEffect, useRef } from "react"
import type { ViewToken } from "@shopify/flash-list"
import { useRowImpressions } from "@/hooks/list/useRowImpressions"
import type { FeedItem } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useFocusEvent } from "@/utils/records/useFocusEvent"

/**
 * Items of other types give undefined, as they have no single entity to record here.
 */
const getRecorded = (item: FeedItem) => {
  switch (item.type) {
    case "company_ad":
      return item.companyAd
    case "company_promotion":
      return item.company
    case "offer_published":
      return item.offer
    case "job_published":
      return item.job
  }
}

/** Records the cards whose views count. The carousels are told whether they are in view, and record their own. */
export const useFeedImpressions = () => {
  const stores = useStores()
  const { companyAdStore, jobStore, offerStore, userSurveyStore } = stores
  const recordRows = useRowImpressions(getRecorded)
  // A ref and not state, since a change must not redraw the feed. It starts empty, so the first
  // report notifies just the types that are in view.
  const typesInView = useRef(new Set<FeedItem["type"]>())

  const recordCarousels = useCallback(() => {
    jobStore.recordHomeFeedImpressions()
    offerStore.recordHomeFeedImpressions()
  }, [jobStore, offerStore])
  useFocusEvent(recordCarousels)
  useEffect(
    () => () => {
      // The list also goes while it starts over, and its carousels with it.
      stores.jobStore.setJobAdsFeedModuleIsViewable(false)
      // Runs on unmount, when no further report would come to clear these flags.
      stores.offerStore.setOfferFeedModuleIsViewable(false)
    },
    [stores],
  )

  return useCallback(
    (tokens: { viewableItems: ViewToken<FeedItem>[] }) => {
      recordRows(tokens)
      // Must be read before the next line replaces the set, or no change would ever be seen.
      const before = typesInView.current
      // Carousels of one type count together: the type stays in view as long as one of them is.
      typesInView.current = new Set(tokens.viewableItems.map(({ item }) => item.type))

      const notify = (type: FeedItem["type"], setIsViewable: (isViewable: boolean) => void) => {
        const isInView = typesInView.current.has(type)
        // If job_carousel was in view and offer_carousel has now joined it, only the offers are
        // notified, with true. Scrolling on with both in view calls nothing.
        if (isInView !== before.has(type)) setIsViewable(isInView)
      }
      notify("company_ad_carousel", (isViewable) => {
        // There may be no viewability module for the feed, and then both calls are skipped.
        const ads = companyAdStore.viewabilityModuleByKey("feed")
        ads?.setIsViewable(isViewable)
        ads?.recordImpressions()
      })
      notify("job_carousel", (isViewable) => {
        // Set before recording, which takes no arguments and so can only go by what the store
        // holds. This order holds on leaving the view too.
        jobStore.setJobAdsFeedModuleIsViewable(isViewable)
        jobStore.recordHomeFeedImpressions()
      })
      notify("offer_carousel", (isViewable) => {
        offerStore.setOfferFeedModuleIsViewable(isViewable)
        offerStore.recordHomeFeedImpressions()
      })
      notify("user_survey", (isViewable) => {
        // Leaving the view changes nothing: a survey that was seen stays so.
        if (isViewable) userSurveyStore.setNextSurveyToSeen()
      })
    },
    [recordRows, companyAdStore, jobStore, offerStore, userSurveyStore],
  )
}
