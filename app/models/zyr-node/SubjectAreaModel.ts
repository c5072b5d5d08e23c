import { type Instance, types } from "mobx-state-tree"

export const SubjectAreaModel = types.model("SubjectArea", {
  key: types.identifier,
  category: types.model({ key: types.string, name: types.string }),
  name: types.string,
})

export interface SubjectArea extends Instance<typeof SubjectAreaModel> {}
