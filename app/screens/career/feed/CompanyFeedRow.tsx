/*
 * Turns each item of the mixed company feed into its row and names the type under which the list
 * recycles it. Strings stand for fixed rows such as promotion headers, while objects are told
 * apart by type guards. Both functions test in the same order, so that an item's type matches what
 * is drawn for it.
 */
import {
  CompanyPromotionFooter,
  CompanyPromotionHeader,
  SneakyBoosterCard,
} from "@/components/ComponentsIndex"
import type { CompanyFeedItem } from "@/models/company/CompanyFeedModel"
import { isCompanyWithProfile } from "@/models/company/CompanyModel"
import { PromotionRow } from "@/models/company/companyFeedRows"
import { FeedModuleType } from "@/models/feed/FeedModuleType"
import { isCompanyAd } from "@/models/ModelsIndex"
import { CareerAdsFeedModule } from "@/modules/ModulesIndex"
import { CompanyFeedCard } from "./CompanyFeedCard"
import { COMPANY_FEED_MODULE_KEY } from "./useCompanyFeedViewability"

const textRows = {
  [FeedModuleType.CareerAds]: <CareerAdsFeedModule context={COMPANY_FEED_MODULE_KEY} />,
  [PromotionRow.Header]: <CompanyPromotionHeader />,
  [PromotionRow.HeaderOfSeveral]: <CompanyPromotionHeader plural />,
  [PromotionRow.Footer]: <CompanyPromotionFooter />,
}

export const CompanyFeedRow = ({ item }: { item: CompanyFeedItem }) => {
  if (typeof item === "string") return textRows[item]
  if (isCompanyAd(item))
    return <SneakyBoosterCard companyAd={item} removeBorder paddingHorizontal="screenPadding" />
  return isCompanyWithProfile(item) ? <CompanyFeedCard company={item} /> : null
}

/** Rows of one type are reused for each other. */
export const getCompanyFeedItemType = (item: CompanyFeedItem) => {
  // A fixed row is its own type, so a header is not recycled as a footer, while companies share
  // one. Items that are drawn as null get 0.
  if (typeof item === "string") return item
  if (isCompanyAd(item)) return "company-ad-card"
  return isCompanyWithProfile(item) ? "company-card" : 0
}
