import { types } from "mobx-state-tree"

import { isNotNull } from "@/utils/isNotNull"

import { SubjectAreaCategoryModel } from "./SubjectAreaCategoryModel"
import type { SubjectArea } from "./SubjectAreaModel"

/** The catalogue of subject areas. It arrives with the category fixtures. */
export const SubjectAreaStoreModel = types
  .model("SubjectAreaStore", { subjectAreaCategories: types.map(SubjectAreaCategoryModel) })
  .views((self) => ({
    get subjectAreas(): Map<string, SubjectArea> {
      const categories = [...self.subjectAreaCategories.values()]
      return new Map(
        categories.flatMap(({ subjectAreaList }) => subjectAreaList).map((area) => [area.key, area]),
      )
    },
  }))
  .views((self) => ({
    /** In the order of the keys, without those that the catalogue lacks. */
    subjectAreasByKeys(keys: readonly string[]): SubjectArea[] {
      return keys.map((key) => self.subjectAreas.get(key)).filter(isNotNull)
    },
  }))
