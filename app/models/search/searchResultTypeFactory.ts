/*
 * Builds the model for one section of the search result, for whichever entity model it is given.
 * `setHits` stores references by key, `hitList` narrows them to what can be shown, and the counts
 * and the rows follow from that list. `displayCount` limits the rows until `viewAll`, which the
 * footer row carries with it, raises it to the full count.
 */
import { type IAnyModelType, type Instance, types } from "mobx-state-tree"

import { translate, type TxKeyPath } from "@/i18n/I18nIndex"
import { isNotNull } from "@/utils/isNotNull"
import type { RecordContextValue } from "@/utils/logger/LoggerIndex"

import { isCompany, isCompanyWithProfile } from "../company/CompanyModel"
import { openReference } from "../helpers/openReference"

/**
 * The limit at the start, and again after `clearResult`.
 */
const DISPLAY_COUNT = 5

export type SearchResultHeaderItem = { key: string; hitCount: number; label: string }
export type SearchResultFooterItem = {
  key: string
  showMoreCount: number
  viewAll: (context: RecordContextValue) => void
}

/**
 * Looks at the shape, since rows carry no tag. The null check is needed because `typeof null` is
 * "object".
 */
const hasNumber = (value: unknown, name: string) =>
  typeof value === "object" && value !== null && typeof (value as Record<string, unknown>)[name] === "number"

export const isSearchResultHeaderItem = (value: unknown): value is SearchResultHeaderItem =>
  hasNumber(value, "hitCount")

export const isSearchResultFooterItem = (value: unknown): value is SearchResultFooterItem =>
  hasNumber(value, "showMoreCount")

/**
 * A closed set, so that the compiler can check the translation key built from it.
 */
type Label = "event" | "company" | "department" | "membership" | "offer"

/** What a search has found of one kind: the first few until the student asks for all. */
export const searchResultTypeFactory = <Model extends IAnyModelType>(
  model: Model,
  name: string,
  label: Label,
) =>
  types
    .model({
      hits: types.array(openReference(model)),
      displayCount: DISPLAY_COUNT,
    })
    .views((self) => ({
      /** Those that have a card: their store could take them, and companies have a profile. */
      get hitList(): Instance<Model>[] {
        // References without an entity go first, then companies without a profile. Other kinds
        // pass the second filter untouched.
        return self.hits.filter(isNotNull).filter((hit) => !isCompany(hit) || isCompanyWithProfile(hit))
      },
    }))
    .views((self) => ({
      // Counts what can be shown, not the stored references, so header, footer and rows agree.
      get hitCount(): number {
        return self.hitList.length
      },
    }))
    .views((self) => ({
      get hasResult(): boolean {
        return self.hitCount > 0
      },
      // Negative when there are fewer hits than the limit: 3 hits give 3 - 5 = -2. Hence the
      // footer's test for more than zero.
      get showMoreCount(): number {
        return self.hitCount - self.displayCount
      },
    }))
    .actions((self) => ({
      setHits(keys: readonly string[]) {
        // Repeated keys keep their first place: a, b, a becomes a, b. `displayCount` is left alone
        // here; only `clearResult` puts it back.
        self.hits.replace([...new Set(keys)] as never[])
      },
      clearResult() {
        self.hits.clear()
        self.displayCount = DISPLAY_COUNT
      },
      viewAll(context: RecordContextValue) {
        // Must come before `displayCount` is raised: the slice starts at the old limit, so it
        // holds just the companies about to appear. Other kinds are not recorded.
        self.hitList
          .slice(self.displayCount)
          .filter(isCompany)
          .forEach((company) => company.recordImpression({ element: "crd", context }))
        self.displayCount = self.hitCount
      },
    }))
    .views((self) => ({
      // Defined after the actions because the footer hands out `viewAll`. With 12 hits the rows
      // are the header, five hits and a footer with 7 more; with 5 or fewer there is no footer.
      get searchResult(): (SearchResultHeaderItem | Instance<Model> | SearchResultFooterItem)[] {
        const { hitList, hitCount, displayCount, showMoreCount, viewAll } = self
        const heading = translate(`app-search.section-heading.${label}` satisfies TxKeyPath)
        return [
          { key: `${name}-section-header`, hitCount, label: heading },
          ...hitList.slice(0, displayCount),
          ...(showMoreCount > 0 ? [{ key: `${name}-section-footer`, showMoreCount, viewAll }] : []),
        ]
      },
    }))
