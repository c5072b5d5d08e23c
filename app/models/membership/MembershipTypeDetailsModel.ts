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
  /** What the student has answered last, if that has failed. */
  failedAnswers: undefined as Answers | undefined,
}))
  .views((self) => ({
    get answers(): Answers {
      return self.questions ? getSnapshot(self.questions as IAnyStateTreeNode) : []
    },
  }))
  .views((self) => ({
    /** For forms: they offer again what has failed. */
    get latestAnswers(): Answers {
      return self.failedAnswers ? withAnswers(self.answers, self.failedAnswers) : self.answers
    },
  }))
  .actions((self) => ({
    setFailedAnswers(answers?: Answers) {
      self.failedAnswers = answers
    },
    showAnswers({ answers = [] }: { answers?: Answers }) {
      self.questions = cast(withAnswers(self.answers, answers))
    },
  }))
  .actions((self) => ({
    /** The server has got these in another way. */
    takeAnswers(answers: Answers) {
      self.setFailedAnswers(undefined)
      self.showAnswers({ answers })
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
        /**
         * Shows the answers at once, sends them, and goes on with what depends on it. Tells how that ended. Answers that
         * later ones have replaced end with those, which hold them too.
         */
        saveAnswers(
          answers: Answers,
          send: () => Promise<Result>,
          goOn?: () => Promise<Result>,
        ): Promise<Result> {
          const answerAll = async (): Promise<Result> => {
            let result: Result = { kind: "cancelled" }
            await save({ answers }, async () => {
              const sent = await send()
              result = sent.kind === "ok" && goOn ? await goOn() : sent
              return sent.kind === "ok" ? { answers } : undefined
            })
            if (latest !== end) return latest
            if (result.kind !== "ok" && isAlive(self)) self.setFailedAnswers(answers)
            return result
          }
          self.setFailedAnswers(undefined)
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
