import { getSnapshot, toGenerator, types } from "mobx-state-tree"

import type { TxKeyPath } from "@/i18n/I18nIndex"
import { createUser, type CreateUserForm } from "@/services/api/account/createUser"
import { createUserStudentAppData } from "@/services/api/account/createUserStudentAppData"
import type { CreateUserStudentAppDataForm } from "@/services/api/account/studentAppDataDtoMapper"
import { getErrorCode, isClientProblem } from "@/services/api/ApiIndex"
import { mayBeDone } from "@/services/api/mayBeDone"
import { getTrueKeys } from "@/utils/getTrueKeys"
import { logger } from "@/utils/logger/LoggerIndex"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { sendRequest } from "../helpers/sendRequest"
import { withEnvironment } from "../helpers/withEnvironment"
import { withRootNode } from "../helpers/withRootNode"
import { withRootStore } from "../helpers/withRootStore"
import { withStatus } from "../helpers/withStatus"
import { ROOT_ZYR_NODE_KEY } from "../zyr-node/rootZyrNode"
import { type ZyrNode, ZyrNodeModel } from "../zyr-node/ZyrNodeModel"
import { getSignUpErrorTx } from "./getSignUpErrorTx"
import { GUARDED_SCHOOL_KEYS, NON_STUDENT_ZYR_NODE_KEYS } from "./nodeKeys"

/** Its text asks the user to finish by signing in. */
const CREATED_BUT_SIGNED_OUT = "auth/requires-recent-login"

/** Takes new students in: where they place themselves in the tree, and what the server makes of it. */
export const OnboardingStoreModel = types
  .model("OnboardingStore", {
    /** The deepest node chosen so far. */
    selectedZyrNode: types.optional(types.reference(ZyrNodeModel), ROOT_ZYR_NODE_KEY),
    /** The code of the last failed sign-up. */
    error: types.maybe(types.string),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .extend(withRootNode)
  .extend(withStatus)
  .views((self) => ({
    get errorTx(): TxKeyPath | undefined {
      return self.status === "error" ? getSignUpErrorTx(self.error) : undefined
    },
    get hasSelectedNonStudentZyrNode(): boolean {
      return NON_STUDENT_ZYR_NODE_KEYS.includes(self.selectedZyrNode.key)
    },
    get requiresStudentEmail(): boolean {
      const school = self.selectedZyrNode.selfOrParentByType("school")
      return school !== null && GUARDED_SCHOOL_KEYS.includes(school.key)
    },
  }))
  .views((self) => ({
    /** There is nothing left to choose below the selected node. */
    get reachedEndNode(): boolean {
      return self.hasSelectedNonStudentZyrNode || self.selectedZyrNode.isLeaf
    },
  }))
  .actions((self) => ({
    /** Without a node, the selection goes back to the root. */
    selectZyrNode(zyrNode?: ZyrNode) {
      self.selectedZyrNode = zyrNode ?? self.rootNode
    },
    /** Leaves a request that is still out alone, so that no second one creates another user. */
    resetCreateUserStatus() {
      if (self.status === "pending") return
      self.status = "idle"
      self.error = undefined
    },
    /** Shows at once what the account has become, without loading it again. */
    addStudentRole({ orgNodeKeys, semester, studyLevel, subjectAreas }: CreateUserStudentAppDataForm) {
      const { accountService } = self.rootStore
      if (!accountService.account) return
      const snapshot = getSnapshot(accountService.account)
      const workspace = {
        type: "student" as const,
        foodPreferences: null,
        zyrNode: orgNodeKeys.at(-1) ?? "",
        semester,
        studyLevel,
        subjectAreas: getTrueKeys(subjectAreas),
      }
      accountService.setAccount({ ...snapshot, workspaces: [...snapshot.workspaces, workspace] })
    },
  }))
  .actions((self) => ({
    /** Creates the user, signs them in and has the verification mail sent. */
    signup: asyncAction(self, function* (form: CreateUserForm): Flow {
      if (self.status === "pending") return
      self.status = "pending"
      self.error = undefined
      const { authService } = self.rootStore
      const { env } = self
      const { userId } = authService

      const { orgNodeKeys: _, subjectAreas: __, password, ...rest } = form
      logger.log(`Create new user: ${JSON.stringify({ ...rest, password: Boolean(password) })}`)
      let isCreated = false
      try {
        const result = yield* toGenerator(self.env.api.call(createUser(form)))
        isCreated = result.kind === "ok"
        if (!isCreated) logger.apiError(result)
        // Where the answer got lost, the sign-in tells whether there is a user now.
        if (!isCreated && !mayBeDone(result)) {
          if (isClientProblem(result)) self.error = getErrorCode(result)
          self.status = "error"
          return
        }
      } catch (error) {
        logger.error(error)
        self.status = "error"
        return
      }

      // Whoever has gone on to another account stays there.
      const hasLeft = authService.userId !== userId || authService.signInStatus === "pending"
      const enter = async () => {
        logger.log("Sign in new user")
        await env.authSvc.signIn({ email: form.email, password })
        logger.log("Send verification email to new user")
        await authService.sendEmailVerificationEmail()
        logger.log("User onboarded")
        void logger.analytics.logSignUp()
      }
      try {
        // All at once: where somebody else was signed in, the sign-in replaces this store.
        if (!hasLeft) {
          yield enter()
          self.status = "done"
          return
        }
      } catch (error) {
        logger.error(error)
      }
      if (isCreated) self.error = CREATED_BUT_SIGNED_OUT
      self.status = "error"
    }),
    /** Gives the student role to an account that lacks it. */
    createUserStudentAppData: asyncAction(self, function* (form: CreateUserStudentAppDataForm): Flow {
      if (self.status === "pending") return
      self.status = "pending"
      self.error = undefined
      logger.log(`Create user student app data: ${JSON.stringify(form)}`)
      if (!(yield* sendRequest(self, createUserStudentAppData(form)))) {
        // The answer may have got lost after the server had given the role.
        const { accountService } = self.rootStore
        yield accountService.getAccount()
        if (!accountService.hasRoleStudent) {
          self.status = "error"
          return
        }
      }

      logger.log("User student app data created")
      try {
        self.rootStore.authService.setOnboardingCompleted()
        if (!self.rootStore.accountService.hasRoleStudent) self.addStudentRole(form)
        self.status = "done"
      } catch (error) {
        logger.error(error)
        self.status = "error"
      }
    }),
  }))
