import {
  applySnapshot,
  getSnapshot,
  type IAnyStateTreeNode,
  type Instance,
  type SnapshotIn,
  types,
} from "mobx-state-tree"

import type { Base64File } from "@/services/api/file/base64FileSchema"
import type { UpdateAccountDto } from "@/services/api/account/updateAccount"
import { updateAccountDtoMapper } from "@/services/api/account/updateAccountDtoMapper"
import { OrgNodeKey } from "@/theme/wellKnownKeys"
import { Time } from "@/utils/Time"
import { definedFields } from "@/utils/definedFields"
import { getWatermark } from "@/utils/getWatermark"
import { logger } from "@/utils/logger/LoggerIndex"

import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withRecords } from "../helpers/withRecords"
import { withRootStore } from "../helpers/withRootStore"
import { LanguageModel } from "../settings/LanguageModel"
import { AddressModel } from "../value/AddressModel"
import { ContactDetailsModel } from "../value/ContactDetailsModel"
import { ImageSourceModel } from "../value/ImageSourceModel"
import { APP_SURVEY_KEY } from "../survey/surveyKeys"
import { FIRST_STUDY_LEVEL } from "../zyr-node/StudyLevelModel"
import type { ZyrNode } from "../zyr-node/ZyrNodeModel"
import { AccountConfigModel } from "./AccountConfigModel"
import { LoginMethodModel } from "./LoginMethodModel"
import { SexModel } from "./SexModel"
import type { StudentAppWorkspace, StudentAppWorkspaceSnapshot } from "./StudentAppWorkspaceModel"
import { withAccountConfig } from "./withAccountConfig"
import { type AccountFields, withAccountSaves } from "./withAccountSaves"
import { WorkspaceModel } from "./WorkspaceModel"

const APP_SURVEY_AGE = 2 * Time.WEEK

/** Those who joined later get to know the career tab, whatever they have filled in. */
const CAREER_ONBOARDING_START = 1707211486275

const countryCodes: Record<string, "se" | "dk" | "fi" | "no"> = {
  [OrgNodeKey.Sweden]: "se",
  [OrgNodeKey.Denmark]: "dk",
  [OrgNodeKey.Finland]: "fi",
  [OrgNodeKey.Norway]: "no",
}

const AccountFieldsModel = types.model("Account", {
  uid: types.identifier,
  address: types.maybeNull(AddressModel),
  bio: types.maybeNull(types.string),
  config: types.optional(AccountConfigModel, {}),
  contactDetails: types.maybeNull(ContactDetailsModel),
  createdAt: types.Date,
  email: types.string,
  additionalEmails: types.maybeNull(types.array(types.string)),
  loginMethods: types.maybeNull(types.array(LoginMethodModel)),
  enableAutoConfirmConnectCompany: types.boolean,
  enableAutoSubscribeToPost: types.boolean,
  firstName: types.string,
  language: LanguageModel,
  lastName: types.string,
  profilePicture: types.maybeNull(ImageSourceModel),
  sex: types.maybeNull(SexModel),
  workspaces: types.array(WorkspaceModel),
})

export type AccountSnapshot = SnapshotIn<typeof AccountFieldsModel>

/** The signed-in user's own account. */
export const AccountModel = AccountFieldsModel.volatile(status("update"))
  .volatile(status("updateAvatar"))
  .volatile(status("deleteAvatar"))
  .extend(withEnvironment)
  .extend(withRootStore)
  .extend(withRecords((self) => ({ entities: { rootUserKeys: [self.uid] }, metadata: {} })))
  .views((self) => ({
    get studentAppWorkspace() {
      return self.workspaces.find(
        (workspace): workspace is StudentAppWorkspace => workspace.type === "student",
      )
    },
    get departmentKeys(): string[] {
      return self.workspaces.flatMap((workspace) =>
        workspace.type === "department" ? [workspace.departmentKey] : [],
      )
    },
    get fullName() {
      return `${self.firstName} ${self.lastName}`
    },
    /** What stands in for a missing profile picture. */
    get avatarFallback() {
      return { text: self.firstName, watermark: getWatermark(self.uid) }
    },
    /** Names the user to the server as who does something. */
    get basicActorDto() {
      return { type: "user" as const, key: self.uid }
    },
    /** The author of what the user has just written, until the server answers with the real one. */
    get postActorDto() {
      const { uid, firstName, lastName } = self
      const profilePicture = self.profilePicture?.imageData ?? null
      return {
        type: "user" as const,
        actorKey: uid,
        user: { firstName, lastName, userKey: uid, profilePicture },
      }
    },
    getLoginMethodProvider(email: string) {
      const isSame = (method: { email: string }) => method.email.toLowerCase() === email.toLowerCase()
      return self.loginMethods?.find(isSame)?.provider ?? null
    },
    /** Old enough to be asked what they think of the app. */
    get showAppSurvey() {
      return Date.now() - self.createdAt.getTime() > APP_SURVEY_AGE
    },
  }))
  .views((self) => ({
    get countryCode() {
      return countryCodes[self.studentAppWorkspace?.country?.key ?? ""] ?? "se"
    },
    get foodPreferences() {
      return self.studentAppWorkspace?.foodPreferences ?? null
    },
    get hasUpdatedSubjectAreas() {
      return self.studentAppWorkspace?.hasUpdatedSubjectAreas ?? false
    },
    get hasSubjectAreas() {
      return self.studentAppWorkspace?.hasSubjectAreas ?? false
    },
    /** One node with career enabled is enough, from the student's own up to the root. */
    get hasCareerEnabled(): boolean {
      let node: ZyrNode | null = self.studentAppWorkspace?.zyrNode ?? null
      while (node && !node.config?.careerEnabled) node = node.parent
      return node !== null
    },
    /** Whether the user runs a department, or one of several. Members count as well. */
    isAdmin(departmentKeys: string | readonly string[]) {
      return [departmentKeys].flat().some((key) => self.departmentKeys.includes(key))
    },
  }))
  .views((self) => ({
    get shouldShowCareerOnboarding() {
      const { createdAt, config, hasSubjectAreas } = self
      const isNew = createdAt.getTime() > CAREER_ONBOARDING_START
      return (
        (!hasSubjectAreas || !config.hasVisited.career || isNew) && !config.hasDiscarded("CAREER_ONBOARDING")
      )
    },
    /** What the profile form starts with. */
    get defaultFormValues() {
      const { bio, firstName, foodPreferences, lastName, studentAppWorkspace } = self
      return {
        ...{ bio, firstName, foodPreferences, lastName },
        semester: studentAppWorkspace?.displayedSegmentation ?? 1,
        studyLevel: studentAppWorkspace?.studyLevel ?? FIRST_STUDY_LEVEL,
        orgNodeKeys: studentAppWorkspace?.nextZyrNodeBranch.map(({ key }) => key) ?? [],
      }
    },
  }))
  .actions((self) => ({
    /** Takes over those fields that the account, its configuration or the student's workspace has. */
    showFields(fields: AccountFields) {
      const { config, studentAppWorkspace } = self
      const fieldsOf = (node: IAnyStateTreeNode) => {
        const held = getSnapshot<object>(node)
        return Object.fromEntries(Object.entries(fields).filter(([name]) => name in held))
      }

      Object.assign(self, fieldsOf(self))
      applySnapshot(config, { ...getSnapshot(config), ...fieldsOf(config) })
      studentAppWorkspace?.setSelf({ ...getSnapshot(studentAppWorkspace), ...fieldsOf(studentAppWorkspace) })
    },
  }))
  .extend(withAccountSaves)
  .extend(withAccountConfig)
  .actions((self) => ({
    /** Takes over a record, but for what the user has changed here since. */
    setSelf({ config = {}, workspaces = [], ...fields }: AccountSnapshot) {
      const { studentAppWorkspace } = self
      const received = workspaces.find(({ type }) => type === "student") as
        StudentAppWorkspaceSnapshot | undefined
      if (studentAppWorkspace && received) {
        studentAppWorkspace.setSelf(self.keep({ nextZyrNode: undefined, ...received }))
      }
      applyCheckedSnapshot(self, {
        ...self.keep(fields),
        config: self.keep(getSnapshot(AccountConfigModel.create(config))),
        // The workspace stays the same node, so that what it has begun goes on.
        workspaces: workspaces.map((workspace) =>
          workspace === received && studentAppWorkspace ? getSnapshot(studentAppWorkspace) : workspace,
        ),
      })
    },
    /**
     * Shows the changes at once, all but a new picture, and tells whether they were saved. What belongs to
     * the student's workspace, or to nothing at all, is left alone.
     */
    update: asyncAction(self, function* (form: UpdateAccountDto): Flow<boolean> {
      const body = updateAccountDtoMapper(form)
      const { profilePicture } = getSnapshot(self)
      const fields = { ...definedFields(body), ...("profilePicture" in body && { profilePicture }) }
      if (Object.keys(fields).length === 0) return true
      self.updateStatus = "pending"
      const isSaved: boolean = yield self.saveFields(fields, body)
      self.updateStatus = isSaved ? "done" : "error"
      if (isSaved) logger._record("update_account")
      return isSaved
    }),
  }))
  .actions((self) => ({
    updateAvatar: asyncAction(self, function* (profilePicture: Base64File): Flow<boolean> {
      self.updateAvatarStatus = "pending"
      const isSaved: boolean = yield self.update({ profilePicture })
      self.updateAvatarStatus = "idle"
      return isSaved
    }),
    deleteAvatar: asyncAction(self, function* (): Flow<boolean> {
      self.deleteAvatarStatus = "pending"
      const isSaved: boolean = yield self.update({ profilePicture: null })
      self.deleteAvatarStatus = "idle"
      return isSaved
    }),
    afterAttach() {
      void logger.analytics.logSignIn(self.uid)

      // An earlier version kept the state of this one survey in a field of its own.
      const { appSurveyStatus, surveys } = self.config
      if (appSurveyStatus === "initiated" && surveys.get(APP_SURVEY_KEY)?.status !== "completed") {
        self.setConfigSurvey({ key: APP_SURVEY_KEY, status: "completed", statusChangeDate: Date.now() })
      }
    },
  }))

export interface Account extends Instance<typeof AccountModel> {}
