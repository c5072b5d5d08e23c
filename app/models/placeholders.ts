import { placeholderStore } from "@/placeholder/placeholderStore"
import type { CareerFilterDto } from "@/services/api/career-filter/CareerFilterDto"

// jobs, career filter, career explorer and onboarding
export const CareerFilterModel = placeholderStore("CareerFilter").views(() => ({
  get updateDto(): CareerFilterDto | undefined {
    return undefined
  },
}))
export const JobStoreModel = placeholderStore("JobStore")

// home feed and app search
export const SearchResultStoreModel = placeholderStore("SearchResultStore")
