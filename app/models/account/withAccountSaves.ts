import { getSnapshot, isAlive, type IStateTreeNode } from "mobx-state-tree"

import { updateAccount, type UpdateAccountDto } from "@/services/api/account/updateAccount"
import { asChange } from "@/services/api/asChange"
import { mayBeDone } from "@/services/api/mayBeDone"

import { createSaves } from "../helpers/createSaves"
import type { Environment } from "../helpers/Environment"
import { getGoodAnswer } from "../helpers/getGoodAnswer"
import { pressClock } from "../helpers/pressClock"
import type { RootStore } from "../root-store/RootStore"
import type { StudentAppWorkspace } from "./StudentAppWorkspaceModel"

/** Of the account, its configuration and the student's workspace: the server keeps them in one record. */
export type AccountFields = Record<string, unknown>

type Self = IStateTreeNode & {
  config: IStateTreeNode
  readonly env: Environment
  readonly rootStore: RootStore
  readonly studentAppWorkspace: StudentAppWorkspace | undefined
  showFields(fields: AccountFields): void
}

/** What the server calls otherwise than the app. */
const fieldNames: Record<string, string> = { subjectAreaKeys: "subjectAreas", orgNodeKey: "nextZyrNode" }

/** The one way of all changes of the account to the server. */
export const withAccountSaves = (self: Self) => {
  const read = () => ({
    ...getSnapshot<AccountFields>(self),
    ...getSnapshot<AccountFields>(self.config),
    ...(self.studentAppWorkspace && getSnapshot<AccountFields>(self.studentAppWorkspace)),
  })
  const { keep, save } = createSaves<AccountFields>(self, read, self.showFields)

  return {
    views: {
      keep,
      save,
      /**
       * Shows the fields at once, and has the server take over what the body has of them. `saved` are those that show
       * once it has.
       */
      saveFields(
        fields: AccountFields,
        body: UpdateAccountDto,
        saved?: AccountFields,
      ): Promise<boolean | undefined> {
        let isAnswerLost = false

        const send = async (current: AccountFields) => {
          const entries = Object.entries(body).filter(([name]) => (fieldNames[name] ?? name) in current)
          const takeReply = pressClock.startRequest()
          const request = asChange(async (client) => {
            const result = await updateAccount(Object.fromEntries(entries))(client)
            isAnswerLost = mayBeDone(result)
            return result
          })
          const answer = await getGoodAnswer(self.env, request)
          if (!answer) return undefined
          const { namesPicture, profilePicture } = answer
          let picture: AccountFields = { profilePicture }
          // The reply to another change may be older than the picture.
          if (!("profilePicture" in current)) takeReply(() => (picture = namesPicture ? keep(picture) : {}))
          return { ...current, ...saved, ...picture }
        }

        const isSaved = save(fields, send)
        void isSaved.then(() => {
          // Only the account itself tells now what the server has.
          if (isAnswerLost && isAlive(self)) void self.rootStore.accountService.getAccount()
        })
        return isSaved
      },
    },
  }
}
