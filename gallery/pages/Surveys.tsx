/*
 * Shows one binary survey and three rating surveys, the last of them in the card for app surveys.
 * Each sample is kept in state, so a re-render hands its card the same object.
 */
import { useState } from "react"
import { BinarySurveyCard, RatingSurveyCard, Screen } from "@/components/ComponentsIndex"
import { AppSurveyCard } from "@/modules/survey/AppSurveyCard"
import { sampleBinarySurvey, sampleRatingSurvey } from "../samples/surveys"

export const Surveys = () => {
  // Passing the function uncalled makes React run it for the first render only.
  const [binary] = useState(sampleBinarySurvey)
  const [unrated] = useState(() => sampleRatingSurvey())
  // The arrow is needed to pass "1", since React calls an initialiser without arguments.
  const [unhappy] = useState(() => sampleRatingSurvey("1"))
  const [happy] = useState(() => sampleRatingSurvey("4"))
  return (
    <Screen preset="scroll">
      <BinarySurveyCard userSurvey={binary} />
      <RatingSurveyCard userSurvey={unrated} />
      <RatingSurveyCard userSurvey={unhappy} />
      <AppSurveyCard appSurvey={happy} />
    </Screen>
  )
}
