/*
 * Draws the yes-or-no card and the rating card for surveys of a newly created root store, then
 * checks what the student sees and how the survey's status moves. The rating test leaves the
 * screen both before and after an answer, which shows the two sides of the rule in `SurveyCard`: a
 * blur completes a survey only from "initiated".
 */
import { act, fireEvent, screen } from "@testing-library/react-native"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { setLocale } from "@/i18n/I18nIndex"
import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import { APP_SURVEY_KEY } from "@/models/survey/surveyKeys"
import { isUserRatingSurvey } from "@/models/survey/UserRatingSurveyModel"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { BinarySurveyCard } from "./BinarySurveyCard"
import { RatingSurveyCard } from "./RatingSurveyCard"

// The locale outlives a test: without this reset, the Swedish of the first would last into the
// second, which looks for English labels.
afterEach(() => setLocale("en"))

test("a question's answers follow the student's language, which is known only after the start", () => {
  const { userSurveyStore } = RootStoreModel.create(initialState, fakeEnvironment().environment)
  const [survey] = userSurveyStore.surveysByIndex
  if (survey?.type !== "binary") throw new Error("No yes or no")
  // The survey exists before the locale changes, so answers translated when the store was created
  // would stay English and fail the test.
  setLocale("sv")
  showTestScreen(() => (
    <ThemeWrapper>
      <BinarySurveyCard userSurvey={survey} />
    </ThemeWrapper>
  ))
  screen.getByRole("button", { name: /Ja$/ })
  screen.getByRole("button", { name: /Nej$/ })
})

test("a survey is done with once it has an answer and the student leaves the screen", async () => {
  const { userSurveyStore } = RootStoreModel.create(initialState, fakeEnvironment().environment)
  const survey = userSurveyStore.surveyByKey(APP_SURVEY_KEY)
  if (!isUserRatingSurvey(survey)) throw new Error("No rating")
  const { cover, uncover } = showTestScreen(() => (
    <ThemeWrapper>
      <RatingSurveyCard userSurvey={survey} />
    </ThemeWrapper>
  ))
  // Leaving without an answer changes nothing, so the survey can still be answered on return.
  await cover()
  expect(survey.status).toBe("unpresented")

  await uncover()
  await act(async () => fireEvent.press(screen.getByRole("button", { name: "Neutral" })))
  screen.getByRole("button", { name: "Tell us more" })
  // The rating is kept as a string. The answer alone takes the status no further than "initiated";
  // the blur below completes it.
  expect([survey.rating, survey.status]).toEqual(["2", "initiated"])
  await cover()
  expect(survey.status).toBe("completed")
})
