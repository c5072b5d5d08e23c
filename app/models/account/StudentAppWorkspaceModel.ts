import { getRoot, type Instance, types } from "mobx-state-tree"

import type { RootStore } from "../root-store/RootStore"
import { SemesterModel } from "../zyr-node/SemesterModel"
import { StudyLevelModel } from "../zyr-node/StudyLevelModel"
import type { SubjectArea } from "../zyr-node/SubjectAreaModel"
import { ZyrNodeModel } from "../zyr-node/ZyrNodeModel"

/** The user's place as a student. The node has to be in the organisation tree before it is read. */
export const StudentAppWorkspaceModel = types
  .model("StudentAppWorkspace", {
    type: types.literal("student"),
    foodPreferences: types.maybeNull(types.string),
    zyrNode: types.reference(ZyrNodeModel),
    semester: SemesterModel,
    studyLevel: StudyLevelModel,
    /** Keys, since the account may arrive before the catalogue of subject areas does. */
    subjectAreas: types.maybeNull(types.array(types.string)),
    verifiedStudentUntil: types.maybeNull(types.Date),
    /** This device has changed the subject areas. */
    hasUpdatedSubjectAreas: false,
  })
  .views((self) => ({
    get subjectAreaList(): SubjectArea[] {
      return getRoot<RootStore>(self).subjectAreaStore.subjectAreasByKeys(self.subjectAreas ?? [])
    },
    get segmentationType() {
      return self.zyrNode.config?.segmentationType
    },
    get isVerifiedStudent() {
      return self.verifiedStudentUntil !== null && Date.now() < self.verifiedStudentUntil.getTime()
    },
  }))
  .views((self) => ({
    get hasSubjectAreas() {
      return self.subjectAreaList.length > 0
    },
  }))
  .actions((self) => ({
    setHasUpdatedSubjectAreas(hasUpdated: boolean) {
      self.hasUpdatedSubjectAreas = hasUpdated
    },
  }))

export interface StudentAppWorkspace extends Instance<typeof StudentAppWorkspaceModel> {}
