import { placeholderStore } from "@/placeholder/placeholderStore"

// home feed and app search
export const SearchResultStoreModel = placeholderStore("SearchResultStore")
