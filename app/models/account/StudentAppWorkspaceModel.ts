import { getSnapshot, type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { updates } from "@/platform/updates/updates"
import {
  updateWorkspaceDtoMapper,
  type WorkspaceChanges,
} from "@/services/api/account/updateWorkspaceDtoMapper"
import { definedFields } from "@/utils/definedFields"
import { getTrueKeys } from "@/utils/getTrueKeys"
import { isSameSet } from "@/utils/isSameSet"
import { logger } from "@/utils/logger/LoggerIndex"

import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { hasPassed } from "../helpers/hasPassed"
import { modelAsserter } from "../helpers/modelAsserter"
import { openChanges } from "../helpers/openChanges"
import { status } from "../helpers/status"
import { withRootStore } from "../helpers/withRootStore"
import { SemesterModel } from "../zyr-node/SemesterModel"
import { getStudyLevelLabel } from "../zyr-node/getStudyLevelLabel"
import { semesterToStudyYear } from "../zyr-node/studyYear"
import { StudyLevelModel } from "../zyr-node/StudyLevelModel"
import type { SubjectArea } from "../zyr-node/SubjectAreaModel"
import { type ZyrNode, ZyrNodeModel } from "../zyr-node/ZyrNodeModel"
import type { ZyrNodeType } from "../zyr-node/ZyrNodeTypeModel"

const StudentAppWorkspaceFieldsModel = types.model("StudentAppWorkspace", {
  type: types.literal("student"),
  foodPreferences: types.maybeNull(types.string),
  zyrNode: types.reference(ZyrNodeModel),
  /** The key of the place of study that was chosen last. The app shows it after a restart. */
  nextZyrNode: types.maybe(types.string),
  /** Also for nodes that count study years. */
  semester: SemesterModel,
  /** None when only a newer version of the app knows it. */
  studyLevel: types.maybeNull(StudyLevelModel),
  /** Keys, since the account may arrive before the catalogue of subject areas does. */
  subjectAreas: types.maybeNull(types.array(types.string)),
  verifiedStudentUntil: types.maybeNull(types.Date),
  /** This device has changed the subject areas. */
  hasUpdatedSubjectAreas: false,
})

export type StudentAppWorkspaceSnapshot = SnapshotIn<typeof StudentAppWorkspaceFieldsModel>

/** The user's place as a student. The node has to be in the organisation tree before it is read. */
export const StudentAppWorkspaceModel = StudentAppWorkspaceFieldsModel.volatile(status("update"))
  .volatile(() => ({
    /** The place of study that the server may have taken, though it hasn't said so. */
    doubtfulPlace: undefined as string | undefined,
  }))
  .extend(withRootStore)
  .views((self) => {
    const place = (type: ZyrNodeType): ZyrNode | null => {
      const node = self.zyrNode.selfOrParentByType(type)
      if (!node) logger.error(new Error(`Could not find user ${type}`))
      return node
    }
    return {
      get country() {
        return place("country")
      },
      get school() {
        return place("school")
      },
      /** From below the root down to the student's own node. */
      get zyrNodeBranch(): ZyrNode[] {
        return [...self.zyrNode.branch, self.zyrNode]
      },
      /** The same for the place that was chosen last. */
      get nextZyrNodeBranch(): ZyrNode[] {
        const node = self.rootStore.rootNode.descendantByKey(self.nextZyrNode) ?? self.zyrNode
        return [...node.branch, node]
      },
      get subjectAreaList(): SubjectArea[] {
        return self.rootStore.subjectAreaStore.subjectAreasByKeys(self.subjectAreas ?? [])
      },
      get studyLevelLabel(): string {
        return self.studyLevel ? getStudyLevelLabel(self.studyLevel) : ""
      },
      get segmentationType() {
        return self.zyrNode.config?.segmentationType
      },
      get isVerifiedStudent() {
        return self.verifiedStudentUntil !== null && !hasPassed(self.verifiedStudentUntil.getTime())
      },
    }
  })
  .views((self) => ({
    /** Until the catalogue has arrived, none of the student's subject areas is known to have left it. */
    get subjectAreaKeys(): string[] {
      return self.rootStore.subjectAreaStore.hasSubjectAreas
        ? self.subjectAreaList.map(({ key }) => key)
        : [...(self.subjectAreas ?? [])]
    },
    /** The study year or the semester, whichever the student's node counts. */
    get displayedSegmentation() {
      return self.segmentationType === "year" ? semesterToStudyYear(self.semester) : self.semester
    },
  }))
  .views((self) => ({
    get subjectAreaCount(): number {
      return self.subjectAreaKeys.length
    },
    get hasSubjectAreas(): boolean {
      return self.subjectAreaKeys.length > 0
    },
  }))
  .actions((self) => ({
    afterAttach() {
      void logger.analytics.setUserDetails({ zyrNodeKey: self.zyrNode.key, semester: self.semester })
    },
  }))
  .actions((self) => ({
    /** Shows the student's new place. */
    restart: asyncAction(self, function* (): Flow {
      try {
        yield openChanges.whenEmpty()
        yield updates.restart()
      } catch (error) {
        logger.error(error)
      }
    }),
  }))
  .actions((self) => ({
    setSelf(snapshot: StudentAppWorkspaceSnapshot) {
      const { hasUpdatedSubjectAreas, zyrNode } = getSnapshot(self)
      applyCheckedSnapshot(self, { ...snapshot, hasUpdatedSubjectAreas })
      if (snapshot.zyrNode !== zyrNode && snapshot.zyrNode === self.doubtfulPlace) void self.restart()
    },
  }))
  .actions((self) => {
    const sortedIfChanged = (ticked: string[]) =>
      isSameSet(ticked, self.subjectAreaKeys) ? [...(self.subjectAreas ?? [])] : ticked.sort()

    return {
      /**
       * Shows the changes at once, all but a new place of study: that restarts the app. Tells whether they were
       * saved.
       */
      update: asyncAction(self, function* (form: WorkspaceChanges): Flow<boolean> {
        const { foodPreferences, semester, studyLevel, subjectAreas, orgNodeKeys } = form
        const nodeKey = orgNodeKeys?.at(-1)
        const ticked = subjectAreas && getTrueKeys(subjectAreas)
        const fields = definedFields({
          foodPreferences,
          semester,
          studyLevel,
          subjectAreas: ticked && sortedIfChanged(ticked),
          nextZyrNode: nodeKey,
        })
        const hasChanges = Object.keys(fields).length > 0
        const isMoving = nodeKey !== undefined && nodeKey !== self.zyrNode.key
        if (ticked) self.hasUpdatedSubjectAreas = !isSameSet(ticked, self.subjectAreaKeys)

        if (hasChanges) self.updateStatus = "pending"
        const { saveFields } = self.rootStore.accountService.account!
        const isSaved: boolean = !hasChanges || (yield saveFields(fields, updateWorkspaceDtoMapper(form)))
        if (hasChanges) self.updateStatus = isSaved ? "done" : "error"
        self.doubtfulPlace = isSaved ? undefined : nodeKey
        if (!isSaved) self.hasUpdatedSubjectAreas = false
        else if (hasChanges) logger._record("update_account")
        if (isSaved && isMoving) void self.restart()
        return isSaved
      }),
    }
  })

export interface StudentAppWorkspace extends Instance<typeof StudentAppWorkspaceModel> {}

export const isStudentAppWorkspace = modelAsserter(StudentAppWorkspaceModel)
