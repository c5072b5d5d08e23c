/** @jest-environment node */
import { when } from "mobx"

import { Time } from "@/utils/Time"
import { logger } from "@/utils/logger/LoggerIndex"

import type { UserSurveyStatus } from "../account/UserSurveyStatusModel"
import { setUpBackendStores } from "../helpers/setUpBackendStores"
import type { RootStore } from "../root-store/RootStore"
import { isUserRatingSurvey } from "./UserRatingSurveyModel"
import { APP_SURVEY_KEY } from "./surveyKeys"

// Signing in runs against the fixture in place of the real identity provider.
jest.mock("@/platform/identity/identityProvider", () =>
  jest.requireActual("@/platform/identity/identityProvider.fixture"),
)

const backend = setUpBackendStores()

/**
 * The age is in milliseconds before now. undefined leaves that survey as it is.
 */
type Progress = [status: UserSurveyStatus, age: number] | undefined

/** How far the user has come with the first, the second and the app's survey. */
const setProgress = ({ userSurveyStore }: RootStore, ...progress: Progress[]) => {
  const keys = userSurveyStore.surveysByIndex.map(({ key }) => key)
  // Entries are matched to surveys by their place in the order of index. An omitted one yields an
  // empty list, so its key is missing from the map and setSurveys passes over it.
  const surveys = progress.flatMap((entry, index) => {
    const [status, age] = entry ?? []
    return status ? [[keys[index]!, { status, statusChangeDate: new Date(Date.now() - age!) }] as const] : []
  })
  userSurveyStore.setSurveys({ surveys: new Map(surveys) })
}

// The last two columns are showNextSurvey and the index of nextSurvey. A next survey can exist and
// still have to wait: closed 23 hours ago, the first holds back the survey with index 1 for
// another hour, while after 25 hours it may show. With two closed, the first in order counts, so
// its three days outweigh the second's one hour.
test.each<[string, Progress[], boolean, number | undefined]>([
  ["nothing has been asked", [], true, 0],
  ["the first was seen", [["seen", 0]], true, 0],
  ["the first was closed today", [["completed", 23 * Time.HOUR]], false, 1],
  ["the first was closed yesterday", [["dismissed", 25 * Time.HOUR]], true, 1],
  ["the app stopped during an answer", [["initiated", Time.HOUR]], false, 1],
  [
    "only the second was closed today",
    [
      ["completed", 3 * Time.DAY],
      ["completed", Time.HOUR],
    ],
    true,
    2,
  ],
  [
    "all are closed",
    [
      ["completed", 9e8],
      ["completed", 9e8],
      ["completed", 9e8],
    ],
    false,
    undefined,
  ],
])("the next survey when %s", async (_, progress, isShown, next) => {
  const rootStore = await backend.signIn("ada@kivo.test")
  setProgress(rootStore, ...progress)
  const { userSurveyStore } = rootStore
  expect([userSurveyStore.showNextSurvey, userSurveyStore.nextSurvey?.index]).toEqual([isShown, next])
})

test("a new account isn't asked about the app", async () => {
  const rootStore = await backend.signIn("nils@kivo.test")
  // Both other surveys are closed and their day of rest is over, so only the app's own is left,
  // and this account doesn't show it.
  setProgress(rootStore, ["completed", 3 * Time.DAY], ["completed", 3 * Time.DAY])
  expect(rootStore.userSurveyStore.nextSurvey).toBeNull()
})

test("answers go to the server, and their progress to the account's other devices", async () => {
  const record = jest.spyOn(logger, "recordUserAction")
  const rootStore = await backend.signIn("ada@kivo.test")
  const [move] = rootStore.userSurveyStore.surveysByIndex
  if (move?.type !== "binary") throw new Error("No yes or no")
  // setNextSurveyToSeen changes only the status "unseen", so the survey has to be moved there from
  // "unpresented" first.
  setProgress(rootStore, ["unseen", Time.DAY])
  rootStore.userSurveyStore.setNextSurveyToSeen()
  expect(move.status).toBe("seen")
  await move.submitAnswer("4")
  expect([move.status, move.submitBinaryAnswerStatus]).toEqual(["initiated", "done"])
  expect(record.mock.lastCall).toEqual([
    "answer_survey_binary_question",
    move.key,
    expect.objectContaining({ answer: "4", status: "initiated" }),
  ])

  const appSurvey = rootStore.userSurveyStore.surveyByKey(APP_SURVEY_KEY)
  if (!isUserRatingSurvey(appSurvey)) throw new Error("No rating")
  const path = `/student-app/v3/surveys/${APP_SURVEY_KEY}/answer`
  await backend.control.replyWith({ method: "PATCH", path, status: 500 })
  appSurvey.submitRating("2")
  // submitRating returns nothing to wait for, so the test watches the status of the request.
  await when(() => appSurvey.submitSmileysAnswerStatus === "error")
  // The failed request takes nothing back: the rating is kept, and as it is a low one, a comment
  // is asked for.
  expect(appSurvey).toMatchObject({ promtRating: false, promtComment: true, status: "initiated" })
  appSurvey.submitComment("Too loud")
  await when(() => appSurvey.submitSmileysAnswerStatus === "done")
  expect(appSurvey).toMatchObject({ promtComment: false, status: "completed" })
  const bodies = (await backend.control.requests(path)).map(({ body }) => body)
  // The second body repeats the rating, so the server has it in spite of the 500.
  expect(bodies).toEqual([{ rating: 2 }, { rating: 2, comment: "Too loud" }])

  const otherDevice = await backend.signIn("ada@kivo.test")
  const statuses = otherDevice.userSurveyStore.surveysByIndex.map(({ status }) => status)
  // The first survey was left at "initiated" on the other device and is read as "completed" here.
  // The second was never touched.
  expect(statuses).toEqual(["completed", "unpresented", "completed"])
})
