import { types } from "mobx-state-tree"

import { type SubjectArea, SubjectAreaModel } from "./SubjectAreaModel"

export const SubjectAreaCategoryModel = types
  .model("SubjectAreaCategory", {
    key: types.identifier,
    name: types.string,
    subjectAreas: types.map(SubjectAreaModel),
    showSubjectAreas: false,
  })
  .views((self) => ({
    get subjectAreaList(): SubjectArea[] {
      return [...self.subjectAreas.values()]
    },
  }))
