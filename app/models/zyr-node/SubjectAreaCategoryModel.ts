/*
 * Groups subject areas under a category that can be folded open and shut. Browsing and searching
 * read the same areas in different ways: the sorted list is empty while the category is folded,
 * whereas a search looks at all areas regardless.
 */
import { type Instance, types } from "mobx-state-tree"

import { modelAsserter } from "../helpers/modelAsserter"
import { type SubjectArea, SubjectAreaModel } from "./SubjectAreaModel"

export const SubjectAreaCategoryModel = types
  .model("SubjectAreaCategory", {
    key: types.identifier,
    name: types.string,
    subjectAreas: types.map(SubjectAreaModel),
    /** The category is expanded in the list to browse. */
    showSubjectAreas: false,
  })
  .views((self) => ({
    get loggermeta() {
      return {
        subject_area_category_key: self.key,
        subject_area_category_name: self.name,
        subject_area_count: self.subjectAreas.size,
      }
    },
    get subjectAreaList(): SubjectArea[] {
      return [...self.subjectAreas.values()]
    },
    get subjectAreaKeys(): string[] {
      return [...self.subjectAreas.values()].map(({ key }) => key)
    },
  }))
  .views((self) => ({
    get sortedSubjectAreas(): SubjectArea[] {
      if (!self.showSubjectAreas) return []
      // Sorts a copy, because `sort` works in place and would reorder the computed list that other
      // views share.
      return [...self.subjectAreaList].sort((a, b) => a.name.localeCompare(b.name))
    },
    searchSubjectAreas(lowerCaseText: string): SubjectArea[] {
      // The caller must pass lower case: "SCIENCE" would find nothing. An empty text matches every
      // area.
      return self.subjectAreaList.filter(({ nameInLowercase }) => nameInLowercase.includes(lowerCaseText))
    },
  }))
  .actions((self) => ({
    toggleShowSubjectAreas() {
      self.showSubjectAreas = !self.showSubjectAreas
    },
  }))

export interface SubjectAreaCategory extends Instance<typeof SubjectAreaCategoryModel> {}

export const isSubjectAreaCategory = modelAsserter(SubjectAreaCategoryModel)
