import { types } from "mobx-state-tree"

import { getSubjectAreas } from "@/services/api/zyr-node/getSubjectAreas"
import { isNotNull } from "@/utils/isNotNull"

import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { asyncAction } from "../helpers/asyncAction"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withRootStore } from "../helpers/withRootStore"
import { type SubjectAreaCategory, SubjectAreaCategoryModel } from "./SubjectAreaCategoryModel"
import type { SubjectArea } from "./SubjectAreaModel"

/** Takes the first place of a search's result, so that no real header stands there. It shows as nothing. */
const FAKE_HEADER = "FAKE_HEADER"

export type SubjectAreaListItem = typeof FAKE_HEADER | SubjectAreaCategory | SubjectArea

/** The catalogue of subject areas. It also arrives with the category fixtures. */
export const SubjectAreaStoreModel = types
  .model("SubjectAreaStore", {
    subjectAreaCategories: types.map(SubjectAreaCategoryModel),
    searchText: types.maybe(types.string),
  })
  .volatile(status("getSubjectAreas"))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get hasSubjectAreas(): boolean {
      return self.subjectAreaCategories.size > 0
    },
    get subjectAreaCategoryList(): SubjectAreaCategory[] {
      return [...self.subjectAreaCategories.values()]
    },
  }))
  .views((self) => ({
    get subjectAreaList(): SubjectArea[] {
      return self.subjectAreaCategoryList.flatMap(({ subjectAreaList }) => subjectAreaList)
    },
    get sortedSubjectAreaCategories(): SubjectAreaCategory[] {
      return [...self.subjectAreaCategoryList].sort((a, b) => a.name.localeCompare(b.name))
    },
  }))
  .views((self) => ({
    get subjectAreaKeys(): string[] {
      return self.subjectAreaList.map(({ key }) => key)
    },
    get subjectAreas(): Map<string, SubjectArea> {
      return new Map(self.subjectAreaList.map((area) => [area.key, area]))
    },
    /** The list to browse: each category, and below it what it shows. */
    get categorizedSubjectAreaList(): (SubjectAreaCategory | SubjectArea)[] {
      return self.sortedSubjectAreaCategories.flatMap((category) => [
        category,
        ...category.sortedSubjectAreas,
      ])
    },
    /** What the search text finds, below the categories. `categoryIndices` are their places in the list. */
    get subjectAreaSearch(): { result: SubjectAreaListItem[]; categoryIndices: number[] } {
      const text = self.searchText?.toLowerCase()
      if (!text) return { result: [], categoryIndices: [] }

      const result: SubjectAreaListItem[] = [FAKE_HEADER]
      const categoryIndices: number[] = []
      for (const category of self.sortedSubjectAreaCategories) {
        const matches = category.searchSubjectAreas(text)
        if (matches.length === 0) continue
        categoryIndices.push(result.length)
        result.push(category, ...matches)
      }
      return { result, categoryIndices }
    },
  }))
  .views((self) => ({
    /** The places of the categories in the list to browse. */
    get categoryIndices(): number[] {
      const categories = new Set<unknown>(self.subjectAreaCategoryList)
      return self.categorizedSubjectAreaList.flatMap((item, index) => (categories.has(item) ? [index] : []))
    },
    /** In the order of the keys, without those that the catalogue lacks. */
    subjectAreasByKeys(keys: readonly string[]): SubjectArea[] {
      return keys.map((key) => self.subjectAreas.get(key)).filter(isNotNull)
    },
  }))
  .actions((self) => ({
    getSubjectAreas: asyncAction(self, () => {
      const request = getSubjectAreas(self.rootStore.settingsStore.language)
      return runRequest(self, "getSubjectAreas", request, ({ subjectAreaCategories }) => {
        const categories = subjectAreaCategories.map((category) => [category.key, category] as const)
        applyCheckedSnapshot(self.subjectAreaCategories, Object.fromEntries(categories))
      })
    }),
    searchSubjectAreas(text: string) {
      self.searchText = text || undefined
    },
  }))
