/*
 * Describes one subject area and carries its category's key and name, so that it can be logged
 * without looking the category up.
 */
import { type Instance, types } from "mobx-state-tree"

import { modelAsserter } from "../helpers/modelAsserter"

export const SubjectAreaModel = types
  .model("SubjectArea", {
    key: types.identifier,
    category: types.model({ key: types.string, name: types.string }),
    name: types.string,
  })
  .views((self) => ({
    get loggermeta() {
      return {
        subject_area_key: self.key,
        subject_area_category_key: self.category.key,
        subject_area_category_name: self.category.name,
        subject_area_name: self.name,
      }
    },
    // Computed, so MobX can reuse it from one search to the next while something observes it.
    get nameInLowercase() {
      return self.name.toLowerCase()
    },
  }))

export interface SubjectArea extends Instance<typeof SubjectAreaModel> {}

export const isSubjectArea = modelAsserter(SubjectAreaModel)
