import { cast, getSnapshot, type IAnyStateTreeNode, isAlive, type SnapshotIn, types } from "mobx-state-tree"

import { createSaves } from "../helpers/createSaves"
import { MembershipPeriodModel } from "./MembershipPeriodModel"
import { MembershipQuestionModel, type MembershipQuestionSnapshot } from "./MembershipQuestionModel"
import { MembershipTypeTypeModel } from "./MembershipTypeTypeModel"
import { RequiredMembershipTypesModel } from "./RequiredMembershipTypesModel"
import { UserMembershipPeriodModel } from "./UserMembershipPeriodModel"
import { withAnswers } from "./withAnswers"

/** Questions with the student's answers. */
type Answers = readonly MembershipQuestionSnapshot[]
type Result = { kind: string }

const MembershipTypeDetailsFieldsModel = types.model("MembershipTypeDetails", {
  description: types.string,
  /** The periods on sale. */
  periods: types.maybeNull(types.map(MembershipPeriodModel)),
  questions: types.maybeNull(types.array(MembershipQuestionModel)),
  type: MembershipTypeTypeModel,
  /** The student's own periods. */
  userPeriods: types.maybeNull(types.map(UserMembershipPeriodModel)),
  _requiredMembershipTypes: types.maybeNull(RequiredMembershipTypesModel),
})

export const MembershipTypeDetailsModel = MembershipTypeDetailsFieldsModel.volatile(() => ({
  /** What the student has answered last, if the server has refused it. */
  refusedAnswers: undefined as Answers | undefined,
}))
  .views((self) => ({
    get answers(): Answers {
      return self.questions ? getSnapshot(self.questions as IAnyStateTreeNode) : []
    },
  }))
  .views((self) => ({
    /** For forms: they offer again what the server has refused. */
    get latestAnswers(): Answers {
      return self.refusedAnswers ? withAnswers(self.answers, self.refusedAnswers) : self.answers
    },
  }))
  .actions((self) => ({
    setRefusedAnswers(answers?: Answers) {
      self.refusedAnswers = answers
    },
    showAnswers({ answers = [] }: { answers?: Answers }) {
      self.questions = cast(withAnswers(self.answers, answers))
    },
  }))
  .extend((self) => {
    const { keep, save } = createSaves<{ answers: Answers }>(
      self,
      () => ({ answers: self.answers }),
      self.showAnswers,
    )
    let latest: Promise<Result>

    return {
      views: {
        /** Shows the answers at once, and tells how the server took them, or those that have replaced them meanwhile. */
        saveAnswers(answers: Answers, send: () => Promise<Result>): Promise<Result> {
          const answerAll = async (): Promise<Result> => {
            let result: Result = { kind: "cancelled" }
            await save({ answers }, async () => {
              result = await send()
              return result.kind === "ok" ? { answers } : undefined
            })
            if (latest !== end) return latest
            if (result.kind !== "ok" && isAlive(self)) self.setRefusedAnswers(answers)
            return result
          }
          self.setRefusedAnswers(undefined)
          const end = answerAll()
          latest = end
          return end
        },
        /** What newer details become: those from before the student's latest answers don't undo them. */
        keepAnswers<Details extends SnapshotIn<typeof MembershipTypeDetailsFieldsModel>>(details: Details) {
          const questions = details.questions as Answers | null | undefined
          return questions
            ? { ...details, questions: withAnswers(questions, keep({ answers: questions }).answers) }
            : details
        },
      },
    }
  })
