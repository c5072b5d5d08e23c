import { placeholderStore } from "@/placeholder/placeholderStore"
import type { RecordImpressionParams, RecordParams } from "@/utils/logger/LoggerIndex"

import type { ImageSource } from "./value/ImageSourceModel"

// companies
export type CompanyAd = {
  key: string
  bannerImage: ImageSource
  company: { key: string }
  redirectUrl?: string
  record: (record: RecordParams, isInstant?: boolean) => Promise<unknown>
  recordImpression: (record: RecordImpressionParams) => void
}
export const CompanyAdStoreModel = placeholderStore("CompanyAdStore").volatile(() => ({
  sneakyCompanyAdList: [] as CompanyAd[],
  ticketCompanyAdList: [] as CompanyAd[],
  hasCarouselCompanyAds: false as boolean,
}))
export const CompanyStoreModel = placeholderStore("CompanyStore")

// jobs, career filter, career explorer and onboarding
export const CareerFilterModel = placeholderStore("CareerFilter")
export const JobStoreModel = placeholderStore("JobStore")

// home feed and app search
export const SearchResultStoreModel = placeholderStore("SearchResultStore")

// notifications
export const NotificationStoreModel = placeholderStore("NotificationStore")
