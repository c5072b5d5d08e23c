/** @jest-environment node */
import { logger } from "@/utils/logger/LoggerIndex"

import { setUpBackendStores } from "../helpers/setUpBackendStores"

jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)

const ACTIVITY = "/student-app/v3/activities/activity/club-night"
const QUESTIONS = `${ACTIVITY}/questions`
const QUESTION = "When does the last bus leave?"

const backend = setUpBackendStores()

test("a question shows once the organiser has it, and stays when the activity is loaded again", async () => {
  // Keeps the log quiet and lets the test see that the event is recorded for a question that
  // arrived, not for a refused one.
  const record = jest.spyOn(logger, "_record").mockImplementation(() => {})
  const { activityStore } = await backend.signIn("ada@kivo.test")
  await activityStore.getActivityByKey("club-night")
  const { questionStore } = activityStore.activityByKey("club-night")!.details!
  const { questionCount } = questionStore

  await backend.control.replyWith({ method: "POST", path: QUESTIONS, status: 400 })
  await questionStore.postQuestion(QUESTION)
  expect(questionStore).toMatchObject({ postQuestionStatus: "error", questionCount })
  expect(record).not.toHaveBeenCalledWith("ask_question", expect.anything())

  // Not awaited, so that the reset below happens while the request is still running.
  const post = questionStore.postQuestion(QUESTION)
  // As typing does. A second press must still find the first one's request.
  questionStore.resetStatus()
  expect(questionStore.postQuestionStatus).toBe("pending")
  await post
  expect(questionStore.postQuestionStatus).toBe("done")
  // Being the newest, the question comes last. Its dates aren't part of faqItems, so the time of
  // the test doesn't matter.
  expect(questionStore.faqItems.at(-1)).toEqual({ question: QUESTION, answer: null })
  expect(record).toHaveBeenCalledWith("ask_question", { activity_key: "club-night" })

  await activityStore.getActivityByKey("club-night")
  const reloaded = activityStore.activityByKey("club-night")!.details!.questionStore
  // The list now comes from the server. A single match shows that the copy added on the phone and
  // the server's own didn't end up side by side.
  expect(reloaded.faqItems.filter(({ question }) => question === QUESTION)).toHaveLength(1)
  expect(reloaded.questionCount).toBe(questionCount + 1)

  // This reply is taken before the second question exists and held back for 500 ms. The load thus
  // starts before the post but ends after it, with a list that lacks the question and mustn't
  // remove it.
  const body = await backend.readReply(ACTIVITY)
  await backend.control.replyWith({ method: "GET", path: ACTIVITY, body, delayMs: 500 })
  const before = activityStore.getActivityByKey("club-night")
  await reloaded.postQuestion("And the first one?")
  await before
  expect(reloaded.faqItems.at(-1)?.question).toBe("And the first one?")
})
