/*
 * Keeps the questions about one activity and sends new ones. A post goes through askOnce together
 * with a check that loads the activity and looks for the question there. On success the store
 * takes over the organiser's whole list if the check brought one, or else adds the question
 * itself. It then notes the count of the press clock, by which isAhead judges whether a reply may
 * be older than the post.
 */
import { applySnapshot, type Instance, types } from "mobx-state-tree"

import { createSingleSender } from "@/services/api/createSingleSender"
import { getActivity } from "@/services/api/activity/getActivity"
import { postQuestion } from "@/services/api/activity/postQuestion"
import { logger } from "@/utils/logger/LoggerIndex"

import { asOpenChange } from "../helpers/asOpenChange"
import { asyncAction } from "../helpers/asyncAction"
import { pressClock } from "../helpers/pressClock"
import { resetStatus } from "../helpers/resetStatus"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { QuestionModel, type QuestionSnapshot } from "./QuestionModel"

/** Where the answer got lost, `questions` are those that the organiser has by now. */
type Answer = { kind: string; questions?: QuestionSnapshot[] }

/** The questions about one activity. */
export const QuestionStoreModel = types
  .model("QuestionStore", {
    activityKey: types.string,
    questions: types.array(QuestionModel),
  })
  .volatile(status("postQuestion"))
  .volatile(() => ({ askOnce: createSingleSender<Answer>(), latestQuestion: 0 }))
  .extend(withEnvironment)
  .views((self) => ({
    get questionCount(): number {
      return self.questions.length
    },
    get hasQuestions(): boolean {
      return self.questions.length > 0
    },
    /** Whether the reply that is being taken in may lack the student's latest question. */
    isAhead: () => pressClock.isBefore(self.latestQuestion),
    /** The oldest first. */
    get faqItems() {
      // Copied first, because sort works in place and a view mustn't change the store.
      return [...self.questions]
        .sort((a, b) => a.createdAt.getTime() - b.createdAt.getTime())
        .map(({ question, answer }) => ({ question, answer }))
    },
  }))
  .actions((self) => ({
    addQuestion(question: QuestionSnapshot) {
      self.questions.push(question)
    },
    // Within the body, the name means the imported helper, as a shorthand method doesn't bind its
    // own name. So this doesn't call itself.
    resetStatus() {
      resetStatus(self, "postQuestion")
    },
  }))
  .actions((self) => ({
    postQuestion: asyncAction(self, (question: string) => {
      const { activityKey } = self
      // Only questions beyond those known at the press count as the new one. With three known, the
      // search starts at the fourth, so an older question with the same words isn't mistaken for
      // it. This relies on new questions coming at the end of the list.
      const known = self.questions.length
      const isIn = (questions: readonly { question: string }[]) =>
        questions.slice(known).some((other) => other.question === question)
      const request = self.askOnce(question, postQuestion({ activityKey, question }), async (client) => {
        const result = await getActivity(activityKey)(client)
        // A failed load is passed on as the result, since it says nothing about whether the
        // question arrived.
        if (result.kind !== "ok") return result
        const { questions } = result.activity.details.questionStore
        return isIn(questions) ? { kind: "ok", questions } : undefined
      })
      return runRequest(self, "postQuestion", asOpenChange(request), ({ questions }) => {
        // The organiser's list already has the question, so it replaces the held one instead of
        // being added to.
        if (questions) applySnapshot(self.questions, questions)
        // A load may have brought it before the answer.
        else if (!isIn(self.questions))
          self.addQuestion({ question, createdAt: new Date(), answer: null, answerUpdatedAt: null })
        // Set once the question is in the list, so that isAhead speaks of a question that is
        // really held here.
        self.latestQuestion = pressClock.countAnswer()
        logger._record("ask_question", { activity_key: activityKey })
      })
    }),
  }))

export interface QuestionStore extends Instance<typeof QuestionStoreModel> {}
