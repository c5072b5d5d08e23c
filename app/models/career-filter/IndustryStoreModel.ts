/*
 * Starts out with the built-in industries unless a snapshot brings its own, and derives sorted and
 * searched lists from them. A search only stores its text; the views follow from it and leave the
 * catalogue whole.
 */
import { types } from "mobx-state-tree"

import { byKey } from "@/utils/byKey"
import { isNotNull } from "@/utils/isNotNull"

import { INDUSTRIES } from "./industries"
import { type Industry, IndustryModel } from "./IndustryModel"

/** The catalogue of industries, which never changes, and the search in it. */
export const IndustryStoreModel = types
  .model("IndustryStore", {
    industries: types.optional(types.map(IndustryModel), () => byKey(INDUSTRIES)),
    searchText: types.maybe(types.string),
  })
  .views((self) => ({
    get sortedIndustries(): Industry[] {
      return [...self.industries.values()].sort((one, other) => one.name.localeCompare(other.name))
    },
    get isSearching(): boolean {
      return Boolean(self.searchText)
    },
    get industryCount(): number {
      return self.industries.size
    },
    /** In the order of the keys, without those that the catalogue lacks. */
    industriesByKeys(keys: readonly string[]): Industry[] {
      return keys.map((key) => self.industries.get(key)).filter(isNotNull)
    },
  }))
  .views((self) => ({
    // Null means that there is no search, and `industryList` then shows everything. A text without
    // a match gives an empty list instead.
    get industrySearch(): Industry[] | null {
      const text = self.searchText?.toLowerCase()
      return text
        ? self.sortedIndustries.filter(({ nameInLowercase }) => nameInLowercase.includes(text))
        : null
    },
  }))
  .views((self) => ({
    get industryList(): Industry[] {
      return self.industrySearch ?? self.sortedIndustries
    },
  }))
  .actions((self) => ({
    searchIndustries(text: string) {
      // An emptied search field counts as no search.
      self.searchText = text || undefined
    },
  }))
